import { colorOf, escape, nameOf } from './markup.mjs';

const places = ['d', 'cx', 'cy', 'r', 'rx', 'ry', 'x', 'y', 'width', 'height', 'opacity'];

const brush = (value) => (value ? colorOf(value.payload ?? value) : 'none');
/** How the native side writes what isn't told by a plain text or number. */
const meanings = {
  fill: brush,
  stroke: brush,
  fillRule: (rule) => ['evenodd', 'nonzero'][rule],
  strokeLinecap: (kind) => ['butt', 'round', 'square'][kind],
  strokeLinejoin: (kind) => ['miter', 'round', 'bevel'][kind],
};

const write = (attributes) =>
  Object.entries(attributes)
    .filter(([, value]) => value !== undefined && value !== null && String(value) !== '')
    .map(([name, value]) => ` ${nameOf(name)}="${escape(value)}"`)
    .join('');

function drawShape({ view, props, children }, propsOf) {
  const element = view === 'RNSVGGroup' ? 'g' : view.replace('RNSVG', '').toLowerCase();
  const attributes = { ...props.font };
  for (const name of places) attributes[name] = props[name];
  // All else is only a shape's own when it is named here, and otherwise that of its group.
  for (const name of props.propList ?? []) {
    attributes[name] = (meanings[name] ?? String)(props[name]);
  }
  if (props.matrix) attributes.transform = `matrix(${props.matrix})`;
  const inside = children.map((child) => drawShape({ ...child, props: propsOf(child) }, propsOf));
  return `<${element}${write(attributes)}>${escape(props.content ?? '')}${inside.join('')}</${element}>`;
}

/** Draws a native SVG view as an element of a page. */
export function drawSvg({ props, children }, { width, height }, propsOf) {
  const { minX = 0, minY = 0, vbWidth, vbHeight, align, meetOrSlice } = props;
  const viewBox = vbWidth && `viewBox="${minX} ${minY} ${vbWidth} ${vbHeight}"`;
  const fit = ['meet', 'slice', 'none'][meetOrSlice ?? 0];
  const ratio = fit === 'none' ? fit : `${align || 'xMidYMid'} ${fit}`;
  const shapes = children.map((child) => drawShape({ ...child, props: propsOf(child) }, propsOf));
  return `<svg width="${width}" height="${height}" ${viewBox ?? ''} preserveAspectRatio="${ratio}" style="display:block;overflow:hidden">${shapes.join('')}</svg>`;
}
