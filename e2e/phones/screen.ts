type Props = Record<string, unknown>;
export const size = { width: 390, height: 844 };

/** A node of Fabric's shadow tree. Immutable: an update clones it. */
class ShadowNode {
  children: ShadowNode[] = [];
  /** Makes Worklets treat the node as a host object instead of copying it. */
  readonly REANIMATED_MAGIC_KEY = true;
  constructor(
    readonly tag: number,
    readonly name: string,
    readonly props: Props,
    readonly handle: unknown,
  ) {}
  copy(props: Props, children: ShadowNode[]) {
    const copy = new ShadowNode(this.tag, this.name, { ...this.props, ...props }, this.handle);
    copy.children = children;
    return copy;
  }
}
type Handler = (handle: unknown, type: string, payload: object) => void;
type MeasureCallback = (...frame: number[]) => void;

/** A fake Fabric UI manager: holds the rendered tree and dispatches the user's events to React. */
export function createScreen() {
  let roots: ShadowNode[] = [];
  let handler: Handler = () => {};
  let events = 0;
  const all = (elements = roots): ShadowNode[] => elements.flatMap((element) => [element, ...all(element.children)]);

  const measure = (_element: ShadowNode, callback: MeasureCallback) => callback(0, 0, size.width, size.height, 0, 0);
  const renderer = {
    createNode: (tag: number, name: string, _root: number, props: Props | null, handle: unknown) =>
      new ShadowNode(tag, name, props ?? {}, handle),
    cloneNode: (element: ShadowNode) => element.copy({}, [...element.children]),
    cloneNodeWithNewChildren: (element: ShadowNode) => element.copy({}, []),
    cloneNodeWithNewProps: (element: ShadowNode, props: Props) => element.copy(props, [...element.children]),
    cloneNodeWithNewChildrenAndProps: (element: ShadowNode, props: Props) => element.copy(props, []),
    createChildSet: () => [],
    appendChild: (parent: ShadowNode, child: ShadowNode) => void parent.children.push(child),
    appendChildToSet: (children: ShadowNode[], child: ShadowNode) => void children.push(child),
    completeRoot(_root: number, children: ShadowNode[]) {
      roots = children;
    },
    registerEventHandler(next: Handler) {
      handler = next;
    },
    measure,
    measureInWindow: measure,
    setIsJSResponder() {},
    dispatchCommand() {},
    sendAccessibilityEvent() {},
    unstable_getCurrentEventPriority: () => 0,
  };

  const find = (testId: string) => {
    const found = all().find(({ props }) => props.testID === testId);
    if (!found) throw new Error(`Nothing on the screen has the test id ${testId}`);
    return found;
  };
  return {
    renderer,
    /** Newer React Native code measures through this module instead of the UI manager. */
    stubs: { NativeDOMCxx: { linkRootNode: new ShadowNode(0, 'root', {}, null), measure, measureInWindow: measure } },
    texts: () => all().flatMap(({ props }) => (typeof props.text === 'string' ? [props.text] : [])),
    type(testId: string, text: string) {
      const { handle, tag } = find(testId);
      events += 1;
      handler(handle, 'topChange', { target: tag, text, eventCount: events });
    },
    press(testId: string) {
      const { handle, tag } = find(testId);
      const finger = { target: tag, identifier: 0, pageX: 9, pageY: 9, timestamp: performance.now() };
      handler(handle, 'topTouchStart', { ...finger, touches: [finger], changedTouches: [finger] });
      handler(handle, 'topTouchEnd', { ...finger, touches: [], changedTouches: [finger] });
    },
  };
}
