import Yoga, {
  Align,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  MeasureMode,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout';
import { runsOf, setText } from './letters.mjs';

/** Finds the engine's value for a style's word, such as `SpaceBetween` for `space-between`. */
function choose(kind, usual) {
  const values = Object.fromEntries(
    Object.entries(kind).map(([name, value]) => [name.toLowerCase(), value]),
  );
  return (word) => values[String(word).replaceAll('-', '').toLowerCase()] ?? usual;
}
const number = (value) => (typeof value === 'number' ? value : NaN);
const length = (value) => {
  const isLength = typeof value === 'number' || /^(auto|-?[\d.]+%?)$/.test(value);
  return isLength ? value : undefined;
};
const space = (value) => (value === 'auto' ? undefined : length(value));

/** For each property of the engine, the styles that set it; the first one given counts. */
const rules = [
  [['alignContent'], 'setAlignContent', choose(Align, Align.FlexStart)],
  [['alignItems'], 'setAlignItems', choose(Align, Align.Stretch)],
  [['alignSelf'], 'setAlignSelf', choose(Align, Align.Auto)],
  [['display'], 'setDisplay', choose(Display, Display.Flex)],
  [['flexDirection'], 'setFlexDirection', choose(FlexDirection, FlexDirection.Column)],
  [['flexWrap'], 'setFlexWrap', choose(Wrap, Wrap.NoWrap)],
  [['justifyContent'], 'setJustifyContent', choose(Justify, Justify.FlexStart)],
  [['overflow'], 'setOverflow', choose(Overflow, Overflow.Visible)],
  [['position'], 'setPositionType', choose(PositionType, PositionType.Relative)],
  [['aspectRatio'], 'setAspectRatio', number],
  [['flex'], 'setFlex', number],
  [['flexGrow'], 'setFlexGrow', number],
  [['flexShrink'], 'setFlexShrink', number],
  [['flexBasis'], 'setFlexBasis', (value) => length(value) ?? 'auto'],
  [['width'], 'setWidth', (value) => length(value) ?? 'auto'],
  [['height'], 'setHeight', (value) => length(value) ?? 'auto'],
  ...['MinWidth', 'MinHeight', 'MaxWidth', 'MaxHeight'].map((name) => [
    [name[0].toLowerCase() + name.slice(1)],
    `set${name}`,
    space,
  ]),
  [['gap'], 'setGap', space, Gutter.All],
  [['rowGap'], 'setGap', space, Gutter.Row],
  [['columnGap'], 'setGap', space, Gutter.Column],
  ...Object.entries({
    All: ['', 'inset'],
    Horizontal: ['Inline', 'insetInline', 'Horizontal'],
    Vertical: ['Block', 'insetBlock', 'Vertical'],
    Left: ['Left', 'left'],
    Right: ['Right', 'right'],
    Top: ['Top', 'top', 'BlockStart', 'insetBlockStart'],
    Bottom: ['Bottom', 'bottom', 'BlockEnd', 'insetBlockEnd'],
    Start: ['InlineStart', 'insetInlineStart', 'Start', 'start'],
    End: ['InlineEnd', 'insetInlineEnd', 'End', 'end'],
  }).flatMap(([edge, names]) => {
    const insets = names.filter((name) => /^[a-z]/.test(name));
    const sides = names.filter((name) => !/^[a-z]/.test(name));
    return [
      [insets, 'setPosition', length, Edge[edge]],
      [sides.map((side) => `margin${side}`), 'setMargin', length, Edge[edge]],
      [sides.map((side) => `padding${side}`), 'setPadding', space, Edge[edge]],
      [[`border${edge === 'All' ? '' : edge}Width`], 'setBorder', number, Edge[edge]],
    ];
  }),
];

const rulesOf = new Map(rules.flatMap((rule) => rule[0].map((name) => [name, rule])));

export const isField = ({ view }) => /TextInput/.test(view);
export const isDrawing = ({ view }) => view.startsWith('RNSVGSvgView');
export const isScroller = ({ view }) => /ScrollView$/.test(view);
/** Whether a view cuts off what lies beyond its edges, as pictures do whatever their style says. */
export const clips = (node, { overflow }) =>
  /hidden|scroll/.test(overflow) || isScroller(node) || /Image|Pager/.test(node.view);
export const isText = ({ view }) => view === 'RCTText';

/** Words of a field, or those that stand in an empty one. */
export function fieldRuns(node, fontScale) {
  const {
    text,
    value,
    placeholder = '',
    secureTextEntry,
    placeholderTextColor,
    color,
  } = node.props;
  const own = text || value;
  const shown = own && secureTextEntry ? '•'.repeat(own.length) : own || placeholder || ' ';
  const words = { view: 'RCTRawText', props: { text: shown }, children: [] };
  const props = { ...node.props, color: own ? color : placeholderTextColor };
  return runsOf({ view: 'RCTText', props, children: [words] }, fontScale);
}

/** What the platform adds to styles. */
function ownStyles(node, { size, os }) {
  // Fields of Android have a ground whose edges are clear.
  if (os === 'android' && isField(node)) {
    const { padding, paddingHorizontal, paddingVertical } = node.props;
    const beside = paddingHorizontal ?? padding ?? 4;
    const over = paddingVertical ?? padding;
    return {
      paddingLeft: beside,
      paddingRight: beside,
      paddingTop: over ?? 10,
      paddingBottom: over ?? 11,
    };
  }
  if (node.view === 'RCTModalHostView') return { position: 'absolute', left: 0, top: 0, ...size };
  return undefined;
}

/**
 * Lays the app's views out with the engine that devices have. The tree is built of nodes that never
 * change, so that only what differs from the last one is gone through.
 */
export function createLayout({
  size,
  os,
  fontScale = 1,
  scale = 2,
  errata = Errata.All,
  cutsTexts = true,
  propsOf,
}) {
  const config = Yoga.Config.create();
  config.setErrata(errata);
  config.setPointScaleFactor(scale);
  const root = Yoga.Node.create(config);
  const top = { yoga: root, children: [], box: { x: 0, y: 0, ...size } };
  const parts = new Map();

  const stylesOf = (node) => ({ ...ownStyles(node, { size, os }), ...propsOf(node) });
  function style(part, node) {
    const styles = stylesOf(node);
    const changed = Object.keys({ ...part.styles, ...styles }).filter(
      (name) => rulesOf.has(name) && styles[name] !== part.styles[name],
    );
    for (const rule of new Set(changed.map((name) => rulesOf.get(name)))) {
      const [own, set, convert, ...where] = rule;
      const name = own.find((one) => styles[one] !== undefined && styles[one] !== null);
      part.yoga[set](...where, convert(styles[name]));
    }
    part.yoga.setAlwaysFormsContainingBlock(!!styles.transform?.length || !!styles.filter?.length);
    part.styles = styles;
  }

  const isLeaf = (node) => isText(node) || isField(node) || isDrawing(node);
  function measureText(part) {
    return (width, mode, room, roomMode) => {
      const key = mode === MeasureMode.Undefined ? Infinity : width;
      if (!part.measured.has(key)) {
        part.measured.set(key, setText(part.runs, { ...part.node.props, width: key, os }));
      }
      const { width: own, height } = part.measured.get(key);
      return {
        width: mode === MeasureMode.Exactly ? width : Math.min(own, key),
        // Devices cut off what is higher than the room around a text; browsers let it run on.
        height: cutsTexts && roomMode !== MeasureMode.Undefined ? Math.min(height, room) : height,
      };
    };
  }

  function free(part) {
    part.children.forEach(free);
    if (parts.get(part.node.tag) === part) parts.delete(part.node.tag);
    part.yoga.free();
  }

  function make(node, parent) {
    const part = { yoga: Yoga.Node.create(config), styles: {}, children: [], parent };
    part.box = { x: 0, y: 0, width: 0, height: 0 };
    if (isText(node) || isField(node)) part.yoga.setMeasureFunc(measureText(part));
    parts.set(node.tag, part);
    return part;
  }

  function update(node, parent) {
    const known = parts.get(node.tag);
    if (known?.node === node) return known;
    const part = known ?? make(node, parent);
    if (part.node?.props !== node.props) style(part, node);
    part.node = node;
    if (!isLeaf(node)) {
      adopt(part, node.children);
    } else if (!isDrawing(node)) {
      part.runs = isField(node) ? fieldRuns(node, fontScale) : runsOf(node, fontScale);
      part.measured = new Map();
      part.yoga.markDirty();
    }
    return part;
  }

  function adopt(parent, nodes) {
    const before = parent.children;
    const after = nodes.filter(({ view }) => view !== 'RCTRawText');
    parent.children = after.map((node) => update(node, parent));
    if (before.length === after.length && before.every((part, i) => part === parent.children[i])) {
      return;
    }
    for (const part of before) parent.yoga.removeChild(part.yoga);
    const kept = new Set(parent.children);
    before.filter((part) => !kept.has(part)).forEach(free);
    parent.children.forEach((part, i) => parent.yoga.insertChild(part.yoga, i));
  }

  /** Takes the new places over, and tells of each view that has another one now. */
  function read(part, onPlaced) {
    if (!part.yoga.hasNewLayout()) return;
    part.yoga.markLayoutSeen();
    const { left: x, top: y, width, height } = part.yoga.getComputedLayout();
    const { box } = part;
    const isSame = part.isPlaced && x === box.x && y === box.y;
    if (!isSame || width !== box.width || height !== box.height) {
      part.isPlaced = true;
      part.box = { x, y, width, height };
      if (part.node) onPlaced(part.node, part.box);
    }
    // What doesn't show keeps the places that it had.
    if (part.styles?.display === 'none') return;
    part.children.forEach((child) => read(child, onPlaced));
  }

  return {
    layOut(roots, onPlaced) {
      adopt(top, roots);
      root.setWidth(size.width);
      root.setHeight(size.height);
      root.calculateLayout(size.width, size.height);
      read(top, onPlaced);
    },
    /** Gives a view other properties than the tree has, as animations do. */
    restyle: (node) => parts.has(node.tag) && style(parts.get(node.tag), node),
    has: (node) => parts.has(node.tag),
    boxOf: (node) => parts.get(node.tag)?.box ?? { x: 0, y: 0, width: 0, height: 0 },
    parentOf: (node) => parts.get(node.tag)?.parent?.node,
    /** A text's lines as they stand in its box. */
    linesOf(node) {
      const { runs, yoga } = parts.get(node.tag);
      const inside = [Edge.Left, Edge.Right].map(
        (edge) => yoga.getComputedPadding(edge) + yoga.getComputedBorder(edge),
      );
      const width = yoga.getComputedWidth() - inside[0] - inside[1] + 0.5;
      return setText(runs, { ...node.props, width, os });
    },
    insideOf(node) {
      const { yoga } = parts.get(node.tag);
      const at = (get) =>
        Object.fromEntries(
          ['Left', 'Top', 'Right', 'Bottom'].map((edge) => [
            edge.toLowerCase(),
            yoga[get](Edge[edge]),
          ]),
        );
      return { padding: at('getComputedPadding'), border: at('getComputedBorder') };
    },
  };
}
