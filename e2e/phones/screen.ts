type Props = Record<string, unknown>;
export const size = { width: 390, height: 844 };

/** An element as the renderer has made it. It never changes: a new one takes its place. */
class Drawn {
  children: Drawn[] = [];
  constructor(
    readonly tag: number,
    readonly name: string,
    readonly props: Props,
    readonly handle: unknown,
  ) {}
  copy(props: Props, children: Drawn[]) {
    const copy = new Drawn(this.tag, this.name, { ...this.props, ...props }, this.handle);
    copy.children = children;
    return copy;
  }
}
type Handler = (handle: unknown, type: string, payload: object) => void;
type Tell = (...place: number[]) => void;

/** The phone's screen: it keeps what the renderer draws, and tells the renderer what a person does there. */
export function createScreen() {
  let drawn: Drawn[] = [];
  let handler: Handler = () => {};
  let events = 0;
  const all = (elements = drawn): Drawn[] => elements.flatMap((element) => [element, ...all(element.children)]);

  const measure = (_element: Drawn, tell: Tell) => tell(0, 0, size.width, size.height, 0, 0);
  const renderer = {
    createNode: (tag: number, name: string, _root: number, props: Props | null, handle: unknown) =>
      new Drawn(tag, name, props ?? {}, handle),
    cloneNode: (element: Drawn) => element.copy({}, [...element.children]),
    cloneNodeWithNewChildren: (element: Drawn) => element.copy({}, []),
    cloneNodeWithNewProps: (element: Drawn, props: Props) => element.copy(props, [...element.children]),
    cloneNodeWithNewChildrenAndProps: (element: Drawn, props: Props) => element.copy(props, []),
    createChildSet: () => [],
    appendChild: (parent: Drawn, child: Drawn) => void parent.children.push(child),
    appendChildToSet: (children: Drawn[], child: Drawn) => void children.push(child),
    completeRoot(_root: number, children: Drawn[]) {
      drawn = children;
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
    /** The same questions again: newer parts of React Native ask them here. */
    answers: { NativeDOMCxx: { linkRootNode: new Drawn(0, 'root', {}, null), measure, measureInWindow: measure } },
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
