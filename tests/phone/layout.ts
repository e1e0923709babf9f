import {
  Align,
  BoxSizing,
  Direction,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  loadYoga,
  MeasureMode,
  Overflow,
  PositionType,
  Wrap,
  type Node,
} from 'yoga-layout/load';

import type { Box, Machine, View } from './system/types';
import { fieldHeight, measureText } from './texts';
import { isAway, isField, isModal, isScroll, isText } from './views';

type Props = View['props'];

const isPartOfDrawing = ({ viewName }: View) => /^RNSVG(?!SvgView)/.test(viewName);

type Set = (node: Node, value: any) => void;

/**
 * Sets a length: a number, a share such as `50%`, or `auto`. Anything else is animated, and known to native code alone.
 */
const length =
  (set: Set): Set =>
  (node, value) => {
    if (typeof value === 'number' || /^(auto|-?[\d.]+%?)$/.test(value)) set(node, value);
  };

/** Sets what a style's word stands for. */
const word =
  <Value>(values: Record<string, Value>, set: (node: Node, value: Value) => void): Set =>
  (node, value) => {
    if (Object.hasOwn(values, value)) set(node, values[value]!);
  };

const edges = {
  '': Edge.All,
  Horizontal: Edge.Horizontal,
  Vertical: Edge.Vertical,
  Left: Edge.Left,
  Top: Edge.Top,
  Right: Edge.Right,
  Bottom: Edge.Bottom,
  Start: Edge.Start,
  End: Edge.End,
};

/** The same style for each edge, by its name before and after the edge's. */
const forEdges = (
  before: string,
  after: string,
  set: (node: Node, edge: Edge, value: any) => void,
) =>
  Object.entries(edges).map(([name, edge]): [string, Set] => [
    lowerFirst(before + name + after),
    length((node, value) => set(node, edge, value)),
  ]);

const lowerFirst = (name: string) => name.charAt(0).toLowerCase() + name.slice(1);

const alignments = {
  auto: Align.Auto,
  'flex-start': Align.FlexStart,
  center: Align.Center,
  'flex-end': Align.FlexEnd,
  stretch: Align.Stretch,
  baseline: Align.Baseline,
  'space-between': Align.SpaceBetween,
  'space-around': Align.SpaceAround,
  'space-evenly': Align.SpaceEvenly,
};

/** The styles that change where views lie, by their names. */
const styles: Record<string, Set> = {
  ...Object.fromEntries([
    ...forEdges('margin', '', (node, edge, value) => node.setMargin(edge, value)),
    ...forEdges('padding', '', (node, edge, value) => node.setPadding(edge, value)),
    ...forEdges('border', 'Width', (node, edge, value) => node.setBorder(edge, value)),
    ...forEdges('', '', (node, edge, value) => node.setPosition(edge, value)),
  ]),
  inset: length((node, value) => node.setPosition(Edge.All, value)),
  width: length((node, value) => node.setWidth(value)),
  height: length((node, value) => node.setHeight(value)),
  minWidth: length((node, value) => node.setMinWidth(value)),
  minHeight: length((node, value) => node.setMinHeight(value)),
  maxWidth: length((node, value) => node.setMaxWidth(value)),
  maxHeight: length((node, value) => node.setMaxHeight(value)),
  flex: length((node, value) => node.setFlex(value)),
  flexBasis: length((node, value) => node.setFlexBasis(value)),
  flexGrow: length((node, value) => node.setFlexGrow(value)),
  flexShrink: length((node, value) => node.setFlexShrink(value)),
  gap: length((node, value) => node.setGap(Gutter.All, value)),
  rowGap: length((node, value) => node.setGap(Gutter.Row, value)),
  columnGap: length((node, value) => node.setGap(Gutter.Column, value)),
  aspectRatio(node, value) {
    const [width = NaN, height = 1] = String(value).split('/').map(Number);
    if (width > 0) node.setAspectRatio(width / height);
  },
  alignContent: word(alignments, (node, value) => node.setAlignContent(value)),
  alignItems: word(alignments, (node, value) => node.setAlignItems(value)),
  alignSelf: word(alignments, (node, value) => node.setAlignSelf(value)),
  justifyContent: word(
    {
      'flex-start': Justify.FlexStart,
      center: Justify.Center,
      'flex-end': Justify.FlexEnd,
      'space-between': Justify.SpaceBetween,
      'space-around': Justify.SpaceAround,
      'space-evenly': Justify.SpaceEvenly,
    },
    (node, value) => node.setJustifyContent(value),
  ),
  flexDirection: word(
    {
      row: FlexDirection.Row,
      column: FlexDirection.Column,
      'row-reverse': FlexDirection.RowReverse,
      'column-reverse': FlexDirection.ColumnReverse,
    },
    (node, value) => node.setFlexDirection(value),
  ),
  flexWrap: word(
    { wrap: Wrap.Wrap, nowrap: Wrap.NoWrap, 'wrap-reverse': Wrap.WrapReverse },
    (node, value) => node.setFlexWrap(value),
  ),
  position: word(
    {
      absolute: PositionType.Absolute,
      relative: PositionType.Relative,
      static: PositionType.Static,
    },
    (node, value) => node.setPositionType(value),
  ),
  display: word({ none: Display.None }, (node, value) => node.setDisplay(value)),
  overflow: word({ hidden: Overflow.Hidden, scroll: Overflow.Scroll }, (node, value) =>
    node.setOverflow(value),
  ),
  boxSizing: word({ 'content-box': BoxSizing.ContentBox }, (node, value) =>
    node.setBoxSizing(value),
  ),
};

function applyStyle(node: Node, props: Props): void {
  for (const [name, value] of Object.entries(props)) styles[name]?.(node, value);
}

/** Adds the padding by which a view keeps its content away from the system's bars. */
function keepWithin(node: Node, props: Props, insets: Machine['insets']): void {
  for (const name of ['Top', 'Right', 'Bottom', 'Left'] as const) {
    const side = lowerFirst(name) as keyof typeof insets;
    const mode = props.edges?.[side] ?? 'additive';
    const across = /Top|Bottom/.test(name) ? props.paddingVertical : props.paddingHorizontal;
    const own = Number(props[`padding${name}`] ?? across ?? props.padding ?? 0);
    if (mode === 'off') continue;
    const both = mode === 'maximum' ? Math.max(own, insets[side]) : own + insets[side];
    node.setPadding(edges[name], both);
  }
}

/** Where the views of a phone lie. */
export async function openLayout({ screen, insets }: Pick<Machine, 'screen' | 'insets'>) {
  const yoga = await loadYoga();
  const config = yoga.Config.create();
  config.setPointScaleFactor(screen.scale);
  config.setUseWebDefaults(false);
  const { width, height, fontScale } = screen;

  /** Renews the boxes of all views, by their tags. Those on covered screens stay where they were. */
  return function layOut(
    roots: View[],
    scrolledBy: Map<number, [x: number, y: number]>,
    boxes: Map<number, Box>,
  ): void {
    const nodes = new Map<View, Node>();
    // Each window is laid out by itself, over the whole screen.
    const windows: View[][] = [roots];
    for (const views of windows) {
      const root = yoga.Node.createWithConfig(config);
      root.setWidth(width);
      root.setHeight(height);
      for (const view of views) build(view, root);
      root.calculateLayout(width, height, Direction.LTR);
      for (const view of views) read(view, 0, 0);
      root.freeRecursive();
    }

    function build(view: View, parent: Node): void {
      const { props, viewName } = view;
      if (isPartOfDrawing(view) || viewName === 'RCTRawText') return;
      const node = yoga.Node.createWithConfig(config);
      parent.insertChild(node, parent.getChildCount());
      if (isModal(view)) {
        node.setPositionType(PositionType.Absolute);
        boxes.set(view.tag, [0, 0, width, height, 0, 0]);
        windows.push(view.children);
        return;
      }
      nodes.set(view, node);
      if (isScroll(view)) node.setOverflow(Overflow.Scroll);
      applyStyle(node, { ...ownSize(view), ...props });
      if (/SafeAreaView$/.test(viewName)) keepWithin(node, props, insets);
      if (isText(view)) {
        node.setMeasureFunc((room, mode) => {
          const size = measureText(
            view,
            mode === MeasureMode.Undefined ? Infinity : room,
            fontScale,
          );
          return mode === MeasureMode.Exactly ? { ...size, width: room } : size;
        });
      } else if (isField(view)) {
        node.setMeasureFunc((room, mode, high, highMode) => ({
          width: mode === MeasureMode.Undefined ? 120 : room,
          height: highMode === MeasureMode.Exactly ? high : fieldHeight(view, fontScale),
        }));
      } else {
        for (const child of changing(view)) build(child, node);
      }
    }

    function read(view: View, left: number, top: number): void {
      const node = nodes.get(view);
      if (!node) return;
      const box = node.getComputedLayout();
      const { translateX = 0, translateY = 0 } = movement(view.props.transform);
      const place = [left + box.left + translateX, top + box.top + translateY] as const;
      boxes.set(view.tag, [box.left, box.top, box.width, box.height, ...place]);
      const [scrolledX, scrolledY] = scrolledBy.get(view.tag) ?? [0, 0];
      for (const child of view.children) read(child, place[0] - scrolledX, place[1] - scrolledY);
    }
  };
}

/** The children to lay out: of screens that lie on each other the uppermost one, and those drawn ahead. */
const changing = ({ viewName, children }: View): View[] =>
  viewName === 'RNSScreenStack'
    ? children.slice(children.findLastIndex((screen) => !isAway(screen)))
    : children;

/** The size that some views get from native code. */
function ownSize({ viewName, props }: View): Props {
  if (/^RNSVGSvgView/.test(viewName)) return { width: props.bbWidth, height: props.bbHeight };
  if (!/ProgressBar|ActivityIndicator/.test(viewName)) return {};
  const size = props.size === 'large' ? 36 : 20;
  return { width: size, height: size };
}

/** How far a view is drawn from its place. Where an animation has taken it, only native code knows. */
const movement = (transform: unknown): Record<string, number> =>
  Array.isArray(transform)
    ? Object.assign({}, ...transform.filter((step) => Object.values(step).every(Number.isFinite)))
    : {};
