// Lays out the shadow tree with Yoga, the layout engine of the phones.
import Yoga, {
  Align,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout';

export type Props = Record<string, unknown>;
export type ViewNode = {
  tag: number;
  name: string;
  props: Props;
  children: ViewNode[];
  /** The React fiber. */
  handle?: unknown;
};
export type Frame = { x: number; y: number; width: number; height: number };
type Size = Pick<Frame, 'width' | 'height'>;

/** "space-between" becomes "SpaceBetween". */
const pascalCase = (value: string) => value.replace(/(?:^|-)(\w)/g, (_, letter) => letter.toUpperCase());

const keywords: Record<string, [setter: keyof Node, values: object]> = {
  alignContent: ['setAlignContent', Align],
  alignItems: ['setAlignItems', Align],
  alignSelf: ['setAlignSelf', Align],
  display: ['setDisplay', Display],
  flexDirection: ['setFlexDirection', FlexDirection],
  flexWrap: ['setFlexWrap', { ...Wrap, Nowrap: Wrap.NoWrap }],
  justifyContent: ['setJustifyContent', Justify],
  overflow: ['setOverflow', Overflow],
  position: ['setPositionType', PositionType],
};
const lengths = 'width height minWidth minHeight maxWidth maxHeight flex flexGrow flexShrink flexBasis aspectRatio';
const edges = ['', 'Top', 'Right', 'Bottom', 'Left', 'Start', 'End', 'Horizontal', 'Vertical'] as const;

/** Each layout prop's Yoga setter, with its leading argument if it has one. */
const setters = new Map<string, [setter: string, ...leading: number[]]>([
  ['gap', ['setGap', Gutter.All]],
  ['rowGap', ['setGap', Gutter.Row]],
  ['columnGap', ['setGap', Gutter.Column]],
]);
for (const prop of lengths.split(' ')) setters.set(prop, [`set${pascalCase(prop)}`]);
for (const name of edges) {
  const edge = Edge[name || 'All'];
  setters.set(`margin${name}`, ['setMargin', edge]);
  setters.set(`padding${name}`, ['setPadding', edge]);
  setters.set(`border${name}Width`, ['setBorder', edge]);
  setters.set(name.toLowerCase() || 'inset', ['setPosition', edge]);
}

function applyStyle(node: Node, props: Props) {
  const call = (setter: string, ...args: unknown[]) => Reflect.apply(Reflect.get(node, setter), node, args);
  for (const [prop, value] of Object.entries(props)) {
    if (typeof value !== 'number' && typeof value !== 'string') continue;
    const keyword = keywords[prop];
    if (keyword) call(keyword[0], Reflect.get(keyword[1], pascalCase(String(value))));
    const setter = setters.get(prop);
    if (setter && value !== 'auto') call(...setter, value);
  }
}

export const isText = ({ name }: ViewNode) => name === 'RCTText';
export const isInput = ({ name }: ViewNode) => name.includes('TextInput');
export const textOf = ({ props, children }: ViewNode): string =>
  typeof props.text === 'string' ? props.text : children.map(textOf).join('');

/** An estimate from the font size: there are no fonts here. */
function measureText(view: ViewNode, maxWidth: number): Size {
  const { fontSize, lineHeight, numberOfLines } = view.props as Record<string, number | null>;
  const size = fontSize ?? 14;
  const length = Math.max(textOf(view).length, isInput(view) ? 1 : 0) * size * 0.5;
  const width = Number.isNaN(maxWidth) ? length : Math.min(length, maxWidth);
  const lines = width > 0 ? Math.min(Math.ceil(length / width), numberOfLines || Number.POSITIVE_INFINITY) : 1;
  return { width, height: lines * (lineHeight ?? size * 1.2) };
}

/** Native views that measure themselves. */
const intrinsicSizes: Record<string, Size> = {
  AndroidSwitch: { width: 48, height: 28 },
  Switch: { width: 51, height: 31 },
  RCTSwitch: { width: 51, height: 31 },
  RNCSlider: { width: 48, height: 18 },
};

// React Native keeps Yoga's deviations from the CSS standard.
const config = Yoga.Config.create();
config.setErrata(Errata.All);

/** The frame of every view by tag, relative to its parent. Text runs and SVG shapes have none. */
export function layOut(roots: ViewNode[], window: Size) {
  const nodes = new Map<number, Node>();
  function build(view: ViewNode) {
    const node = Yoga.Node.create(config);
    nodes.set(view.tag, node);
    // A native modal is as large as the window, wherever it is mounted.
    applyStyle(node, view.name.endsWith('ModalHostView') ? { ...view.props, ...window } : view.props);
    const intrinsic = intrinsicSizes[view.name];
    if (intrinsic) node.setMeasureFunc(() => intrinsic);
    else if (isText(view) || isInput(view)) node.setMeasureFunc((width) => measureText(view, width));
    else if (!view.name.startsWith('RNSVG'))
      view.children.forEach((child, index) => void node.insertChild(build(child), index));
    return node;
  }
  const root = build({ tag: 0, name: 'root', props: window, children: roots });
  root.calculateLayout(window.width, window.height);
  const frames = new Map<number, Frame>();
  for (const [tag, node] of nodes) {
    const { left: x, top: y, width, height } = node.getComputedLayout();
    frames.set(tag, { x, y, width, height });
  }
  root.freeRecursive();
  return frames;
}

/** Covered screens, and views that are collapsed on purpose. */
export const isOut = ({ props }: ViewNode) =>
  props.display === 'none' || props['aria-hidden'] === true || [props.width, props.height, props.maxHeight].includes(0);

/** Also what only one platform's screen reader skips. */
export const isHidden = (view: ViewNode) =>
  isOut(view) ||
  view.props.accessibilityElementsHidden === true ||
  view.props.importantForAccessibility === 'no-hide-descendants';

/** The texts and controls that have no size, or lie in a view without size that clips them. */
export function collapsedViews(views: ViewNode[], frames: Map<number, Frame>, clipped = false): ViewNode[] {
  return views.flatMap((view) => {
    const frame = frames.get(view.tag);
    if (!frame || isHidden(view)) return [];
    const empty = !(frame.width > 0 && frame.height > 0);
    const isControl = isInput(view) || (view.props.accessible === true && view.props.focusable === true);
    if ((empty || clipped) && (isControl || (isText(view) && textOf(view).trim()))) return [view];
    const clips = view.props.overflow === 'hidden' || view.props.overflow === 'scroll';
    return collapsedViews(view.children, frames, clipped || (empty && clips));
  });
}
