import { colorOf, escape, nameOf } from './markup.mjs';
import { clips, isDrawing, isField, isScroller, isText } from './layout.mjs';
import { drawSvg } from './svg.mjs';

const px = (value) => (typeof value === 'number' ? `${+value.toFixed(2)}px` : value);
const unitless = /^(opacity|z-index|font-weight)$/;
const write = (styles) =>
  Object.entries(styles)
    .filter(([, value]) => value !== undefined && value !== '')
    .map(([name, value]) => `${name}:${unitless.test(name) ? value : px(value)}`)
    .join(';');

const isLength = /^(translate[XY]|perspective)$/;
const transformOf = (steps = []) =>
  steps
    .flatMap(Object.entries)
    .map(([kind, value]) => `${kind}(${isLength.test(kind) ? px(value) : value})`)
    .join(' ');

function gradientOf({ direction, colorStops }) {
  const stops = colorStops.map(({ color, position }) => `${colorOf(color)} ${position}`);
  return `linear-gradient(${direction.value}deg, ${stops.join()})`;
}
const shadowOf = ({ offsetX, offsetY, blurRadius = 0, spreadDistance = 0, color, inset }) =>
  `${[offsetX, offsetY, blurRadius, spreadDistance].map(px).join(' ')} ${colorOf(color ?? 0xff000000)}${inset ? ' inset' : ''}`;

const corners = ['TopLeft', 'TopRight', 'BottomLeft', 'BottomRight'];

/** Whether the platform keeps what lies within this view together, whatever its order in depth. */
function isLayer({ props, view }) {
  const marks = ['accessible', 'nativeID', 'elevation', 'removeClippedSubviews', 'shadowColor'];
  return (
    view !== 'RCTView' ||
    props.collapsable === false ||
    /hidden|scroll/.test(props.overflow) ||
    /^(none|box-only)$/.test(props.pointerEvents) ||
    marks.some((name) => props[name]) ||
    (props.importantForAccessibility ?? 'auto') !== 'auto' ||
    Object.keys(props).some((name) => /^on(Click|Pointer|Touch|Responder|StartS|MoveS)/.test(name))
  );
}

function looksOf(node, props, border) {
  const looks = {
    opacity: props.opacity,
    transform: transformOf(props.transform),
    'transform-origin': props.transformOrigin?.map(px).join(' '),
    'z-index': props.zIndex,
    isolation: isLayer(node) ? 'isolate' : undefined,
    overflow: clips(node, props) && !isText(node) ? 'hidden' : undefined,
    // Lines are as long as on devices already; this browser's letters may be a little wider.
    'clip-path': clips(node, props) && isText(node) ? 'inset(0 -99px)' : undefined,
    'backface-visibility': props.backfaceVisibility,
  };
  if (props.backgroundColor) looks['background-color'] = colorOf(props.backgroundColor);
  const grounds = props.backgroundImage ?? props.experimental_backgroundImage;
  if (grounds?.length) looks['background-image'] = grounds.map(gradientOf).join();
  if (props.boxShadow?.length) looks['box-shadow'] = props.boxShadow.map(shadowOf).join();
  const blur = props.filter?.find((filter) => filter.blur)?.blur;
  if (blur) looks.filter = `blur(${px(blur)})`;
  for (const corner of corners) {
    const radius = props[`border${corner}Radius`] ?? props.borderRadius;
    if (radius) looks[nameOf(`border${corner}Radius`)] = radius;
  }
  for (const side of ['Left', 'Top', 'Right', 'Bottom']) {
    const width = border[side.toLowerCase()];
    if (!width) continue;
    const color = props[`border${side}Color`] ?? props.borderColor ?? 0xff000000;
    looks[`border-${side.toLowerCase()}`] =
      `${px(width)} ${props.borderStyle ?? 'solid'} ${colorOf(color)}`;
  }
  return looks;
}

const bookFonts = "'Noto Serif CJK SC', serif";
const letterLooks = (
  { fontSize, fontWeight, fontFamily, fontStyle, letterSpacing, ...style },
  os,
) => ({
  'font-size': fontSize,
  'font-weight': fontWeight,
  'font-family': /^(serif|Songti|Georgia)/.test(fontFamily) ? bookFonts : fontFamily,
  'font-style': fontStyle,
  'letter-spacing': letterSpacing,
  color: style.color === undefined ? undefined : colorOf(style.color),
  'text-decoration': style.textDecorationLine,
  // Android counts its radius in pixels, two to a point.
  'text-shadow':
    style.textShadowColor &&
    `0 0 ${px(style.textShadowRadius / (os === 'android' ? 2 : 1))} ${colorOf(style.textShadowColor)}`,
});

/**
 * Writes what the app has drawn as a page for browsers, in which each view has its place already.
 */
export function drawPage({ roots, places, images, os, size }) {
  const { layout, propsOf, offsetOf, pageOf } = places;
  function drawWords(node, props, { padding }) {
    const { lines, height } = layout.linesOf(node);
    const room = layout.boxOf(node).height - padding.top - padding.bottom;
    const isCentred = isField(node) ? !props.multiline : props.textAlignVertical === 'center';
    const top = padding.top + (isCentred ? Math.max(0, (room - height) / 2) : 0);
    const drawn = lines.map((line) => {
      const runs = line.runs.map(
        ({ text, style }) =>
          `<span style="${escape(write(letterLooks(style, os)))}">${escape(text)}</span>`,
      );
      return `<p style="height:${px(line.height)};line-height:${px(line.height)}">${runs.join('')}</p>`;
    });
    const place = { position: 'absolute', left: padding.left, right: padding.right, top };
    const align = props.textAlign === 'auto' ? undefined : props.textAlign;
    return `<div style="${write({ ...place, 'text-align': align })}">${drawn.join('')}</div>`;
  }

  function drawPicture(props) {
    const [source] = [props.source ?? props.src ?? []].flat();
    const address = source?.uri && images.addressOf(source.uri);
    if (!address) return '';
    const fit = { stretch: 'fill', center: 'none' }[props.resizeMode] ?? props.resizeMode;
    const looks = { position: 'absolute', width: '100%', height: '100%' };
    looks['object-fit'] = props.contentFit ?? fit ?? 'cover';
    looks.filter = props.blurRadius ? `blur(${px(props.blurRadius)})` : undefined;
    if (!props.tintColor) return `<img src="${escape(address)}" style="${write(looks)}">`;
    const mask = `url('${address}') center / contain no-repeat`;
    const color = colorOf(props.tintColor);
    return `<div style="${escape(write({ ...looks, mask, 'background-color': color }))}"></div>`;
  }

  function drawInside(node, props, inside) {
    if (isText(node) || isField(node)) return drawWords(node, props, inside);
    if (isDrawing(node)) return drawSvg({ ...node, props }, layout.boxOf(node), propsOf);
    const picture = /Image/.test(node.view) ? drawPicture(props) : '';
    const offset = isScroller(node) ? offsetOf(node) : { x: 0, y: 0 };
    const from = { x: offset.x + inside.border.left, y: offset.y + inside.border.top };
    let shown = node.children;
    if (node.view === 'RNCViewPager') shown = shown.slice(pageOf(node), pageOf(node) + 1);
    // Words that are filled with colours stand here in the colour of their mask.
    if (node.view === 'RNCMaskedView') shown = shown.slice(0, 1);
    return picture + shown.map((child) => draw(child, from)).join('');
  }

  function draw(node, from) {
    const props = propsOf(node);
    if (props.display === 'none' || props.activityState === 0) return '';
    if (props.display === 'contents')
      return node.children.map((child) => draw(child, from)).join('');
    const { x, y, width, height } = layout.boxOf(node);
    const inside = layout.insideOf(node);
    const styles = { left: x - from.x, top: y - from.y, width, height };
    Object.assign(styles, looksOf(node, props, inside.border));
    if (/BlurView/.test(node.view)) {
      styles['backdrop-filter'] = `blur(${px((props.intensity ?? 50) / 5)})`;
      styles['background-color'] =
        props.tint === 'dark' ? 'rgb(0 0 0 / 0.4)' : 'rgb(255 255 255 / 0.6)';
    }
    if (/Video|Camera/.test(node.view)) styles['background-color'] = '#000';
    return `<div style="${escape(write(styles))}">${drawInside(node, props, inside)}</div>`;
  }

  return `<!doctype html><meta charset="utf-8"><style>
    body { margin: 0; width: ${size.width}px; height: ${size.height}px; overflow: hidden;
      position: relative; background: #fff; color: #000;
      font: 14px Roboto, Arial, 'Noto Sans CJK SC', sans-serif; white-space: pre }
div { position: absolute; box-sizing: border-box } p { margin: 0; font-size: 0 }
  </style>${roots.map((root) => draw(root, { x: 0, y: 0 })).join('')}`;
}
