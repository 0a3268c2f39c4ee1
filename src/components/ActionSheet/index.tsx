import { createContext, type ReactElement, type ReactNode, useContext, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Modal } from '#/components/Modal';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { whileCurrent } from '#/core/utils/subject';
import { actionSheet } from '#/platform/actionSheet';
import { runtime } from '#/platform/runtime';
import { SheetOption } from './SheetOption';

export type ActionSheetOption = {
  title: string;
  destructive?: boolean;
  /** Android only. */
  icon?: ReactElement;
  onPress?: () => void;
};
/** Resolves with the chosen index; with another number or null if there was no choice. */
type Choose = (options: ActionSheetOption[], signal: AbortSignal) => Promise<number | null>;

const SheetContext = createContext<Choose | undefined>(undefined);

type Sheet = { key: number; options?: ActionSheetOption[]; choose?: (index: number | null) => void };

/** Android has no native action sheet, so this provider renders one. */
function AndroidSheet({ children }: { children: ReactNode }) {
  const t = useTexts();
  const { bottom } = useSafeAreaInsets();
  const [{ key, options, choose }, setSheet] = useState<Sheet>({ key: 0 });
  /** Closes the sheet with this `choose`, unless a later one has replaced it. */
  const drop = (own: Sheet['choose']) => setSheet((sheet) => (sheet.choose === own ? { key: sheet.key } : sheet));
  const show: Choose = (next, signal) =>
    new Promise((resolve) => {
      // Each call mounts a new sheet, so that one which is still closing does not take its successor with it.
      setSheet((sheet) => ({ key: sheet.key + 1, options: next, choose: resolve }));
      signal.addEventListener('abort', () => drop(resolve));
    });
  return (
    <SheetContext value={show}>
      {children}
      <Modal
        key={key}
        visible={options !== undefined}
        onDismiss={() => {
          choose?.(null);
          drop(choose);
        }}
        label={t('accessibility.options')}
        backdropCloses
      >
        {({ close }) => (
          <ScrollView role="menu" style={styles.sheet} contentContainerStyle={{ paddingBottom: bottom }}>
            {options?.map((option, index) => (
              <SheetOption
                key={option.title}
                {...option}
                onPress={() => {
                  choose?.(index);
                  close();
                }}
              />
            ))}
          </ScrollView>
        )}
      </Modal>
    </SheetContext>
  );
}

export const ActionSheetProvider =
  runtime.os === 'ios' ? ({ children }: { children: ReactNode }) => children : AndroidSheet;

/**
 * Shows an action sheet: native on iOS, through `ActionSheetProvider` on Android. It closes by itself when its screen is
 * left, another home is selected or the session ends.
 */
export function useActionSheet() {
  const t = useTexts();
  const chooseOnAndroid = useContext(SheetContext);
  const chooseOnIOS: Choose = (options, signal) => {
    const destructive = options.findLastIndex((option) => option.destructive);
    return actionSheet({
      options: [...options.map(({ title }) => title), t('cancel')],
      cancel: options.length,
      destructive: destructive < 0 ? undefined : destructive,
      signal,
    });
  };
  const choose = runtime.os === 'ios' ? chooseOnIOS : chooseOnAndroid;
  return {
    async show(options: ActionSheetOption[]) {
      const chosen = choose && (await whileCurrent((signal) => choose(options, signal)));
      if (typeof chosen === 'number') options[chosen]?.onPress?.();
    },
  };
}

const styles = StyleSheet.create({
  sheet: {
    flexGrow: 0,
    flexShrink: 1,
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    marginTop: Metrics.appBarHeight,
    paddingVertical: Metrics.smallMargin,
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    backgroundColor: '#fff',
  },
});
