import { useEffect } from 'react';
import type { StatusBarProps } from './statusBar';

const shown: { colour: string }[] = [];
const paint = () =>
  document.querySelector('meta[name="theme-color"]')?.setAttribute('content', shown.at(-1)?.colour ?? '');

/** Sets the page's `theme-color`. */
export function StatusBar({ colour }: StatusBarProps) {
  useEffect(() => {
    const mine = { colour };
    shown.push(mine);
    paint();
    return () => {
      shown.splice(shown.indexOf(mine), 1);
      paint();
    };
  }, [colour]);
  return null;
}
