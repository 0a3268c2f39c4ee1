import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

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
