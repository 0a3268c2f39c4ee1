import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { channel } from '#/platform/channel';

/** The longest time between the taps of a double tap, in milliseconds. */
const DOUBLE_TAP = 300;

/**
 * Lies over a screen or dialog that has just opened, and takes the second tap of a double tap. That tap could unlock the
 * door whose row was tapped, or close the menu again.
 */
export function DoubleTapGuard() {
  const [active, setActive] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setActive(false), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, []);
  return active && <View testID="DoubleTapGuard" collapsable={false} style={StyleSheet.absoluteFill} />;
}

let closedDialogs = 0;
const changes = channel();
/** Starts the guard over what lies below the dialog. */
export function dialogClosed() {
  closedDialogs += 1;
  changes.emit();
}

/** Takes the second tap on the button that has closed a dialog. It could unlock the door whose tile lies below. */
export function ClosedDialogGuard() {
  const closed = useSyncExternalStore(changes.listen, () => closedDialogs);
  return closed > 0 && <DoubleTapGuard key={closed} />;
}
