import { Fragment, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { Dialog } from '#/components/Dialog';
import { Divider } from '#/components/Divider';
import type { FrameProps } from '#/components/Frame';
import { FrontLayer } from '#/components/FrontLayer';
import { isLoginBackgroundDark, LoginViewBackground } from '#/components/LoginBackground';
import { BaseSpacer, LargeSpacer } from '#/components/Spacer';
import { Typography } from '#/components/Typography';
import { withoutTags } from '#/core/i18n';

export type OptionSelectionScreenProps = Pick<FrameProps, 'snackbar' | 'snackbarKey' | 'onSnackbarDismiss'> & {
  title: string;
  description: string;
  /** The options, from top to bottom. */
  buttons: readonly ReactElement[];
};

/** Welcome screen with a column of buttons to choose from. */
export function OptionSelectionScreen({ title, description, buttons, ...rest }: OptionSelectionScreenProps) {
  return (
    <FrontLayer {...rest}>
      <LoginViewBackground dark={isLoginBackgroundDark}>
        <Dialog visible inScreen dismissable={false} dim={0} label={withoutTags(title)}>
          <Typography role="heading" style={styles.title}>
            {title}
          </Typography>
          <BaseSpacer />
          <Divider />
          <BaseSpacer />
          <Typography colorVariant="secondaryText" style={styles.description}>
            {description}
          </Typography>
          <LargeSpacer />
          {buttons.map((button, index) => (
            // The buttons are static, so the index is a stable key.
            <Fragment key={index}>
              {index > 0 && <BaseSpacer />}
              {button}
            </Fragment>
          ))}
        </Dialog>
      </LoginViewBackground>
    </FrontLayer>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 20, lineHeight: 25, textAlign: 'center' },
  description: { lineHeight: 20 },
});
