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
  /** Android's sheet shows it. */
  icon?: ReactElement;
  onPress?: () => void;
};
type Show = (options: ActionSheetOption[]) => void;

const SheetContext = createContext<Show | undefined>(undefined);

/** Android has no sheet of actions of its own: this one draws it, above everything. */
function AndroidSheet({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  const [options, setOptions] = useState<ActionSheetOption[]>();
  return (
    <SheetContext value={setOptions}>
      {children}
      <Modal visible={options !== undefined} onDismiss={() => setOptions(undefined)} closesBeside>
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

/** A list of actions from the lower edge: the iPhone's own, or Android's where a provider stands above. */
export function useActionSheet(): { show: Show } {
  const t = useTexts();
  const onAndroid = useContext(SheetContext);
  const onIPhone: Show = async (options) => {
    const destructive = options.findLastIndex((option) => option.destructive);
    const chosen = await actionSheet({
      options: [...options.map(({ title }) => title), t('cancel')],
      cancel: options.length,
      destructive: destructive < 0 ? undefined : destructive,
    });
    options[chosen]?.onPress?.();
  };
  return { show: runtime.os === 'ios' ? onIPhone : (options) => onAndroid?.(options) };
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
