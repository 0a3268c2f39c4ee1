import type { AccessibilityActionEvent } from 'react-native';

type Key = { key: string; preventDefault: () => void };

/** Lets the arrow keys and the screen reader move something one step at a time. */
export const adjustable = (move: (by: 1 | -1) => void) => ({
  accessible: true,
  accessibilityRole: 'adjustable' as const,
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    move(nativeEvent.actionName === 'increment' ? 1 : -1),
  tabIndex: 0 as const,
  onKeyDown: (event: Key) => {
    if (event.key !== 'ArrowUp' && event.key !== 'ArrowDown') return;
    event.preventDefault();
    move(event.key === 'ArrowUp' ? -1 : 1);
  },
});
