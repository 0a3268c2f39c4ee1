// What VoiceOver and TalkBack offer on the rendered screen, and how they activate it.
import { type Frame, isInput, isOut, isText, textOf, type ViewNode } from './layout';
import type { Os } from './nativeSpecs';

type Handlers = {
  onClick?: unknown;
  onAccessibilityTap?: unknown;
  onAccessibilityAction?: unknown;
  onResponderGrant?: unknown;
  onStartShouldSetResponder?: (event: object) => boolean;
};
type Fiber = {
  memoizedProps: Handlers & { onPress?: unknown };
  alternate?: Fiber;
  return?: Fiber;
  stateNode?: { canonical?: { currentProps: Handlers } };
};
type Point = { x: number; y: number };
type Screen = {
  roots: () => ViewNode[];
  frames: () => Map<number, Frame>;
  send: (view: ViewNode, event: string, payload?: object) => void;
  touch: (view: ViewNode) => void;
};

const nativeControl = /Switch|Slider|TextInput|Picker/;
const controlRole = /^(adjustable|button|checkbox|combobox|imagebutton|link|menuitem|radio|switch|tab|togglebutton)$/;
/** The glyph of an icon font is no name. */
const hasWords = /[\p{L}\p{N}+–-]/u;

const isNative = ({ name }: ViewNode) => nativeControl.test(name);
const roleOf = ({ props }: ViewNode) => String(props.role ?? props.accessibilityRole ?? '');
const isAdjustable = (view: ViewNode) => roleOf(view) === 'adjustable';
const stateOf = ({ props }: ViewNode) => (props.accessibilityState ?? {}) as Record<string, boolean | undefined>;
const handlersOf = ({ handle }: ViewNode) => (handle as Fiber).stateNode?.canonical?.currentProps ?? {};
const takesTouches = (view: ViewNode) => handlersOf(view).onStartShouldSetResponder?.({}) === true;

/** Whether a pressable does anything. Its view has handlers even without an `onPress`. */
function hasPress({ handle }: ViewNode) {
  let fiber = (handle as Fiber).return;
  while (fiber?.memoizedProps.onResponderGrant) fiber = fiber.return;
  return [fiber, fiber?.alternate].some((pressable) => pressable?.memoizedProps.onPress);
}

/** From the lowest to the topmost. */
const stacked = (views: ViewNode[]) =>
  views.toSorted((one, other) => Number(one.props.zIndex ?? 0) - Number(other.props.zIndex ?? 0));

export function screenReader(os: Os, screen: Screen) {
  const parents = new Map<ViewNode, ViewNode>();
  const closest = (view: ViewNode | undefined, matches: (view: ViewNode) => boolean): ViewNode | undefined =>
    !view || matches(view) ? view : closest(parents.get(view), matches);

  const isHidden = (view: ViewNode) =>
    isOut(view) ||
    view.props.opacity === 0 ||
    (os === 'ios'
      ? view.props.accessibilityElementsHidden === true
      : view.props.importantForAccessibility === 'no-hide-descendants');
  const isElement = (view: ViewNode) =>
    view.props.accessible === true || isNative(view) || (os === 'android' && view.props.focusable === true);
  /** VoiceOver ignores what lies beside such a view. */
  const isModal = (view: ViewNode) => os === 'ios' && view.props.accessibilityViewIsModal === true && !isHidden(view);

  function elementsIn(view: ViewNode): ViewNode[] {
    for (const child of view.children) parents.set(child, view);
    const isBesideModal = (child: ViewNode) => !isModal(child) && view.children.some(isModal);
    const inner = view.children.flatMap((child) => {
      const found = elementsIn(child);
      return isBesideModal(child) ? [] : found;
    });
    if (isHidden(view)) return [];
    return isElement(view) ? [view, ...inner] : inner;
  }
  const all = screen.roots().flatMap(elementsIn);
  /** The element around this one, into which VoiceOver does not look. */
  const outerOf = (view: ViewNode) => (os === 'ios' ? closest(parents.get(view), isElement) : undefined);
  const offered = all.filter((view) => !outerOf(view));

  function nameOf(view: ViewNode): string {
    const { accessibilityLabel, placeholder } = view.props;
    if (accessibilityLabel) return String(accessibilityLabel);
    // React Native describes such a view with this word alone, and never takes it back.
    if (os === 'android' && stateOf(view).busy) return 'busy';
    if (isText(view)) return textOf(view);
    if (isInput(view)) return String(placeholder ?? '');
    const parts = view.children.filter((child) => !isHidden(child) && !(os === 'android' && isElement(child)));
    return parts.map(nameOf).filter(Boolean).join(', ');
  }

  const frameOf = (view: ViewNode) => screen.frames().get(view.tag) ?? { x: 0, y: 0, width: 0, height: 0 };

  /** The topmost view at a point, given relative to the parent of `view`. */
  function viewAt(view: ViewNode, point: Point): ViewNode | undefined {
    const { pointerEvents, overflow, display } = view.props;
    const frame = frameOf(view);
    const [x, y] = [point.x - frame.x, point.y - frame.y];
    const isInside = x >= 0 && y >= 0 && x < frame.width && y < frame.height;
    const clips = overflow === 'hidden' || overflow === 'scroll';
    if (pointerEvents === 'none' || display === 'none' || (clips && !isInside)) return undefined;
    for (const child of pointerEvents === 'box-only' ? [] : stacked(view.children).reverse()) {
      const found = viewAt(child, { x, y });
      if (found) return found;
    }
    return isInside && pointerEvents !== 'box-none' ? view : undefined;
  }

  /** The view that takes a touch in the middle of an element, once that is scrolled into view. */
  function touchedView(element: ViewNode) {
    const { x, y, width, height } = frameOf(element);
    const point = { x: x + width / 2, y: y + height / 2 };
    const own = viewAt(element, point);
    for (let view = element, parent = parents.get(view); parent; view = parent, parent = parents.get(view)) {
      const siblings = stacked(parent.children);
      for (const above of siblings.slice(siblings.indexOf(view) + 1).reverse()) {
        // Most transforms are animated natively, so the place of such a view is unknown here.
        const cover = above.props.transform ? undefined : closest(viewAt(above, point), takesTouches);
        if (cover && closest(cover, (one) => one === above)) return cover;
      }
      const frame = frameOf(parent);
      if (parent.name.includes('ScrollView')) {
        if (point.x < 0 || point.x >= frame.width) point.x = frame.width / 2;
        if (point.y < 0 || point.y >= frame.height) point.y = frame.height / 2;
      }
      point.x += frame.x;
      point.y += frame.y;
    }
    return closest(own, takesTouches);
  }

  /** Returns the function that activates an element as its screen reader does, or nothing if it would not react. */
  function activationOf(element: ViewNode) {
    const { onClick, onAccessibilityTap, onResponderGrant } = handlersOf(element);
    if (stateOf(element).disabled) return undefined;
    if (os === 'android') {
      // React Native's pressables ignore a click on a view inside them.
      const reacts = element.props.focusable === true && onClick && (!onResponderGrant || hasPress(element));
      return reacts ? () => screen.send(element, 'topClick') : undefined;
    }
    if (onAccessibilityTap) return () => screen.send(element, 'topAccessibilityTap');
    const touched = touchedView(element);
    const isRelated =
      closest(touched, (view) => view === element) ??
      closest(element, (view) => view === touched && touched !== undefined);
    return touched && isRelated && hasPress(touched) ? () => screen.touch(touched) : undefined;
  }

  function faultOf(element: ViewNode) {
    const outer = outerOf(element);
    const { onClick, onAccessibilityTap, onResponderGrant, onAccessibilityAction } = handlersOf(element);
    const { disabled, checked, selected } = stateOf(element);
    const isControl = isNative(element) || controlRole.test(roleOf(element));
    const isPressable = !disabled && (onResponderGrant ? hasPress(element) : (onAccessibilityTap ?? onClick));
    // An adjustable element stands for all that it contains.
    if (outer) return (isControl || isPressable) && !isAdjustable(outer) ? `lies within "${nameOf(outer)}"` : undefined;
    if (!(isText(element) ? /\S/ : hasWords).test(nameOf(element))) return 'has no name';
    if (!isControl) return isPressable ? 'has no role' : undefined;
    // A chosen option may ignore presses.
    if (isNative(element) || disabled || checked || selected) return undefined;
    const reacts = isAdjustable(element) ? onAccessibilityAction : activationOf(element);
    return reacts ? undefined : 'does not react to its activation';
  }

  function find(name: string, matches: (element: ViewNode) => boolean) {
    const found = offered.find((element) => nameOf(element) === name && matches(element));
    if (!found) throw new Error(`"${name}" is not among ${offered.map(nameOf).join(' | ')}`);
    return found;
  }
  return {
    names: () => offered.map(nameOf),
    faults: () =>
      all.flatMap((element) => {
        const fault = faultOf(element);
        const name = nameOf(element) || element.props.testID || element.name;
        return fault ? `screen reader: "${name}" ${fault}` : [];
      }),
    /** A double tap on the element with this name. */
    activate(name: string) {
      const activate = activationOf(find(name, () => true));
      if (!activate) throw new Error(`"${name}" does not react to its activation`);
      activate();
    },
    /** One of the element's `accessibilityActions`, such as "increment". */
    act(name: string, actionName: string) {
      const element = find(name, ({ props }) => Boolean(props.accessibilityActions));
      screen.send(element, 'topAccessibilityAction', { actionName });
    },
  };
}
