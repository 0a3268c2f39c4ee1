import type { AccessibilityActionEvent } from 'react-native';

type Key = { key: string; preventDefault: () => void };

/** Props that let arrow keys and screen readers step a value. */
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
