import { createContext, type ReactElement, type ReactNode, useContext, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Modal } from '#/components/Modal';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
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
type Show = (options: ActionSheetOption[]) => void;

const SheetContext = createContext<Show | undefined>(undefined);

/** Android has no native action sheet, so this provider renders one. */
function AndroidSheet({ children }: { children: ReactNode }) {
  const t = useTexts();
  const { bottom } = useSafeAreaInsets();
  const [{ key, options }, setSheet] = useState<{ key: number; options?: ActionSheetOption[] }>({ key: 0 });
  // Each `show` mounts a new sheet, so that one which is still closing does not take its successor with it.
  const show: Show = (next) => setSheet((sheet) => ({ key: sheet.key + 1, options: next }));
  return (
    <SheetContext value={show}>
      {children}
      <Modal
        key={key}
        visible={options !== undefined}
        onDismiss={() => setSheet((sheet) => (sheet.key === key ? { key } : sheet))}
        label={t('accessibility.options')}
        backdropCloses
      >
        {({ close }) => (
          <ScrollView role="menu" style={styles.sheet} contentContainerStyle={{ paddingBottom: bottom }}>
            {options?.map((option) => (
              <SheetOption
                key={option.title}
                {...option}
                onPress={() => {
                  option.onPress?.();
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

/** Shows an action sheet: native on iOS, through `ActionSheetProvider` on Android. */
export function useActionSheet(): { show: Show } {
  const t = useTexts();
  const showOnAndroid = useContext(SheetContext);
  const showOnIOS: Show = async (options) => {
    const destructive = options.findLastIndex((option) => option.destructive);
    const chosen = await actionSheet({
      options: [...options.map(({ title }) => title), t('cancel')],
      cancel: options.length,
      destructive: destructive < 0 ? undefined : destructive,
    });
    options[chosen]?.onPress?.();
  };
  return { show: runtime.os === 'ios' ? showOnIOS : (options) => showOnAndroid?.(options) };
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
