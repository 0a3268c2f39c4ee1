import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PasswordInputDialog, type PasswordInputDialogProps } from '#/components/PasswordInputDialog';
import { Typography } from '#/components/Typography';
import type { DialogHandle, PasswordInputOptions } from '#/core/utils/dialogs';

type State = { visible: boolean; options: PasswordInputOptions };
const closed: State = { visible: false, options: { hideOnSubmit: true } };

type Props = Omit<PasswordInputDialogProps, 'visible' | 'onSubmit' | 'onDismiss'> & {
  ref?: Ref<DialogHandle<PasswordInputOptions>>;
};

/** The global account password prompt. Mounted once and opened through `PasswordInputService`. */
export function GlobalPasswordInputDialog({ ref, children, ...rest }: Props) {
  const [{ visible, options }, setState] = useState(closed);
  // Callers chain `show`, `setOptions` and `hide` without a render in between.
  const latest = useRef(closed);
  function update(next: State) {
    latest.current = next;
    setState(next);
  }
  const merge = (visible: boolean, next: PasswordInputOptions) =>
    update({ visible, options: { ...latest.current.options, ...next } });
  function hide() {
    const { onDismiss } = latest.current.options;
    update(closed);
    onDismiss?.();
  }
  function submit(password: string) {
    const { onSubmit, hideOnSubmit } = latest.current.options;
    onSubmit?.(password);
    if (hideOnSubmit) hide();
  }
  useImperativeHandle(ref, () => ({
    show: (next) => merge(true, next),
    setOptions: (next) => merge(latest.current.visible, next),
    hide,
    isVisible: visible,
  }));

  return (
    <PasswordInputDialog
      {...rest}
      required
      visible={visible}
      title={options.title}
      loading={options.loading}
      onSubmit={submit}
      onDismiss={hide}
    >
      {children}
      {options.description ? (
        <Typography colorVariant="secondaryText" style={styles.description}>
          {options.description}
        </Typography>
      ) : null}
    </PasswordInputDialog>
  );
}

const styles = StyleSheet.create({ description: { fontSize: 14, lineHeight: 20 } });
