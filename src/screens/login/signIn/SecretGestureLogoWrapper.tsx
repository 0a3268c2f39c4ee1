import { useState } from 'react';
import type { ViewProps } from 'react-native';
import { SecretTap } from '#/components/SecretTap';
import { EditionConfig } from '#/core/config';
import { logoContainerStyles } from '../frame';
import { SecretCode } from './SecretCode';
import { SecretLogin } from './SecretLogin';

const SecretDialog = EditionConfig.technicianEnabled ? SecretLogin : SecretCode;

/** The logo box. Five quick taps open the technicians' sign-in or, in editions without one, the developer code. */
export function SecretGestureLogoWrapper({ children, onLayout }: Pick<ViewProps, 'children' | 'onLayout'>) {
  const [visible, setVisible] = useState(false);
  // The dialog's key: each opening starts with an empty form.
  const [openings, setOpenings] = useState(0);
  function open() {
    setOpenings(openings + 1);
    setVisible(true);
  }
  return (
    <>
      <SecretTap onCatch={open} onLayout={onLayout} style={logoContainerStyles}>
        {children}
      </SecretTap>
      {openings > 0 && <SecretDialog key={openings} visible={visible} onClose={() => setVisible(false)} />}
    </>
  );
}
