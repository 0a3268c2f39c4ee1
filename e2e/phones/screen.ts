import type { Store } from '@reduxjs/toolkit';
import { channel } from '#/platform/channel';
import {
  collapsedViews,
  type Frame,
  isHidden,
  isInput,
  isText,
  layOut,
  type Props,
  textOf,
  type ViewNode,
} from './layout';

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
type Fiber = { return?: Fiber; memoizedProps?: { store?: Store } };
/** A test id, or a text or accessibility label. */
export type ViewTarget = string | { label: string };
type MeasureCallback = (...frame: number[]) => void;

const labelsOf = (node: ShadowNode) =>
  [(isText(node) || isInput(node)) && textOf(node), node.props.accessibilityLabel, node.props.placeholder].filter(
    (label): label is string => typeof label === 'string' && label.trim() !== '',
  );

/** A fake Fabric UI manager: holds the rendered tree and dispatches the user's events to React. */
export function createScreen(toRealm = (value: unknown) => value) {
  let roots: ShadowNode[] = [];
  let handler: Handler = () => {};
  let events = 0;
  const commands: { view: string; command: string; args: unknown[] }[] = [];
  let commits = 0;
  const commitEvents = channel();
  let layout = { roots, frames: new Map<number, Frame>() };
  /** The frames that the app has been told. */
  let reported = layout.frames;
  let layoutTimer: NodeJS.Timeout | undefined;
  const all = (elements = roots): ShadowNode[] => elements.flatMap((element) => [element, ...all(element.children)]);

  /** The frame of every view by tag, relative to its parent. */
  function frames() {
    if (layout.roots !== roots) layout = { roots, frames: layOut(roots, size) };
    return layout.frames;
  }

  function emitLayoutEvents() {
    const previous = reported;
    reported = frames();
    for (const { tag, props, handle } of all()) {
      const frame = reported.get(tag);
      const changed = JSON.stringify(frame) !== JSON.stringify(previous.get(tag));
      if (props.onLayout && frame && changed) handler(handle, 'topLayout', { target: tag, layout: toRealm(frame) });
    }
  }

  /** Reports the real size but no position. */
  function measure({ tag }: ShadowNode, callback: MeasureCallback) {
    const { width, height } = reported.get(tag) ?? size;
    callback(0, 0, width, height, 0, 0);
  }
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
      commits += 1;
      commitEvents.emit();
      clearTimeout(layoutTimer);
      layoutTimer = setTimeout(emitLayoutEvents);
    },
    registerEventHandler(next: Handler) {
      handler = (handle, type, payload) => next(handle, type, toRealm(payload) as object);
    },
    measure,
    measureInWindow: measure,
    setIsJSResponder() {},
    dispatchCommand: ({ name }: ShadowNode, command: string, args: unknown[]) =>
      void commands.push({ view: name, command, args }),
    findShadowNodeByTag_DEPRECATED: (tag: number) => all().find((node) => node.tag === tag),
    sendAccessibilityEvent() {},
    unstable_getCurrentEventPriority: () => 0,
  };

  const visible = (nodes = roots): ShadowNode[] =>
    nodes.flatMap((node) => (isHidden(node) ? [] : [node, ...visible(node.children)]));

  /** Finds the last match, since dialogs are mounted last. */
  function find(target: ViewTarget) {
    const matches = (node: ShadowNode) =>
      typeof target === 'string'
        ? node.props.testID === target
        : labelsOf(node).some((label) => label.toLowerCase() === target.label.toLowerCase());
    const found = visible().findLast(matches);
    if (!found) throw new Error(`no control ${JSON.stringify(target)}`);
    return found;
  }
  const send = ({ handle, tag }: ViewNode, type: string, payload = {}) =>
    handler(handle, type, { target: tag, ...payload });
  function touch(view: ViewNode) {
    const finger = { target: view.tag, identifier: 0, pageX: 9, pageY: 9, timestamp: performance.now() };
    send(view, 'topTouchStart', { ...finger, touches: [finger], changedTouches: [finger] });
    send(view, 'topTouchEnd', { ...finger, touches: [], changedTouches: [finger] });
  }

  return {
    renderer,
    find,
    /** Sends an event to a view. */
    send,
    touch,
    /** Newer React Native code measures through this module instead of the UI manager. */
    stubs: { NativeDOMCxx: { linkRootNode: new ShadowNode(0, 'root', {}, null), measure, measureInWindow: measure } },
    texts: () => all().flatMap(({ props }) => (typeof props.text === 'string' ? [props.text] : [])),
    /** The texts and accessibility labels of the focused screen. */
    visibleTexts: () => visible().flatMap(labelsOf),
    /** The texts that would grow with the system's font size, which the app ignores. */
    scalingTexts: () =>
      visible()
        .filter((node) => isText(node) && node.props.allowFontScaling && node.props.maxFontSizeMultiplier !== 1)
        .map(textOf),
    /** Names the texts and controls of size 0. */
    collapsed: () =>
      collapsedViews(roots, frames()).map(
        (view) => view.props.testID ?? view.props.accessibilityLabel ?? (textOf(view) || view.name),
      ),
    /** The view commands so far. */
    commands,
    /** The native view of this type: its props, and a function that sends one of its events. */
    view(name: string) {
      const node = all().find((one) => one.name === name);
      return node && { props: node.props, emit: (type: string, payload = {}) => send(node, type, payload) };
    },
    commits: () => commits,
    roots: () => roots,
    frames,
    onCommit: commitEvents.listen,
    /** The Redux store, from the props of the `Provider`. React Native's own root views lie above the provider. */
    store() {
      let fiber = all().at(-1)?.handle as Fiber | undefined;
      while (fiber && !fiber.memoizedProps?.store) fiber = fiber.return;
      if (!fiber) throw new Error('The app has not rendered');
      return fiber.memoizedProps!.store!;
    },
    close: () => clearTimeout(layoutTimer),
    type(target: ViewTarget, text: string) {
      const { handle, tag } = find(target);
      events += 1;
      handler(handle, 'topChange', { target: tag, text, eventCount: events });
    },
    press: (target: ViewTarget) => touch(find(target)),
  };
}
