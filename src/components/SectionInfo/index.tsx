import { type ReactNode, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { Button } from '#/components/Button';
import { Dialog } from '#/components/Dialog';
import { IconButton } from '#/components/IconButton';
import { SideMargin } from '#/components/InfoSection';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';

export type SectionInfoProps = {
  title?: string;
  /** The explanation, usually `InfoSection` elements. */
  children?: ReactNode;
  buttonText?: string;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
};

/** Info button for a section title; opens an explanation in a dialog. */
export function SectionInfo({ title, children, buttonText, style, contentStyle }: SectionInfoProps) {
  const t = useTexts();
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <View style={styles.button}>
      <IconButton.Fontello
        icon="info"
        size={16}
        color={Colors.primaryIcon}
        accessibilityLabel={title ?? 'Info'}
        onPress={() => setOpen(true)}
      />
      <Dialog
        bare
        visible={open}
        onDismiss={close}
        title={title}
        style={[styles.dialog, style]}
        actions={
          <BottomButtonsContainer>
            <Button mode="contained" onPress={close}>
              {buttonText ?? t('ok')}
            </Button>
          </BottomButtonsContainer>
        }
      >
        <ScrollView style={styles.scroller} contentContainerStyle={[styles.content, contentStyle]}>
          <SideMargin value={0}>{children}</SideMargin>
        </ScrollView>
      </Dialog>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { width: 26, alignItems: 'center' },
  dialog: { maxHeight: 0.7 * Metrics.screenHeight },
  scroller: { flexGrow: 0, flexShrink: 1 },
  content: { paddingVertical: Metrics.baseMargin, paddingHorizontal: Metrics.largeMargin },
});
