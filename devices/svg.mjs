import { colorOf, escape } from './colors.mjs';

const elements = {
  RNSVGGroup: 'g',
  RNSVGPath: 'path',
  RNSVGCircle: 'circle',
  RNSVGEllipse: 'ellipse',
  RNSVGRect: 'rect',
  RNSVGLine: 'line',
  RNSVGText: 'text',
  RNSVGTSpan: 'tspan',
  RNSVGDefs: 'defs',
  RNSVGClipPath: 'clipPath',
  RNSVGMask: 'mask',
  RNSVGUse: 'use',
  RNSVGImage: 'image',
  RNSVGLinearGradient: 'linearGradient',
  RNSVGRadialGradient: 'radialGradient',
};
const plain = ['d', 'cx', 'cy', 'r', 'rx', 'ry', 'fx', 'fy', 'x', 'y', 'x1', 'y1', 'x2', 'y2'];
plain.push('width', 'height', 'opacity');

const brush = (value) => {
  if (value?.type === 1) return `url(#${value.brushRef})`;
  return value ? colorOf(value.payload ?? value) : 'none';
};
const reference = (name) => `url(#${name})`;
/** What shapes hand down to those within them; the native side is told which of it is their own. */
const own = {
  fill: ['fill', brush],
  fillOpacity: ['fill-opacity'],
  fillRule: ['fill-rule', (rule) => (rule === 0 ? 'evenodd' : 'nonzero')],
  stroke: ['stroke', brush],
  strokeOpacity: ['stroke-opacity'],
  strokeWidth: ['stroke-width'],
  strokeLinecap: ['stroke-linecap', (kind) => ['butt', 'round', 'square'][kind]],
  strokeLinejoin: ['stroke-linejoin', (kind) => ['miter', 'round', 'bevel'][kind]],
  strokeDasharray: ['stroke-dasharray', (parts) => [parts].flat().join(' ')],
  strokeDashoffset: ['stroke-dashoffset'],
};
const letters = {
  fontSize: 'font-size',
  fontWeight: 'font-weight',
  fontFamily: 'font-family',
  textAnchor: 'text-anchor',
  letterSpacing: 'letter-spacing',
};

function attributesOf(props) {
  const found = {};
  for (const name of plain) {
    const value = [props[name]].flat();
    if (value.length > 0 && value[0] !== undefined && value[0] !== null) {
      found[name] = value.join(' ');
    }
  }
  for (const name of props.propList ?? []) {
    const [attribute, convert = String] = own[name] ?? [];
    if (attribute) found[attribute] = convert(props[name]);
  }
  for (const [name, attribute] of Object.entries(letters)) {
    if (props.font?.[name] !== undefined && props.font[name] !== null) {
      found[attribute] = props.font[name];
    }
  }
  if (props.matrix) found.transform = `matrix(${props.matrix.join(' ')})`;
  if (props.clipPath) found['clip-path'] = reference(props.clipPath);
  if (props.mask) found.mask = reference(props.mask);
  if (props.name) found.id = props.name;
  if (props.href) found.href = `#${props.href}`;
  if (props.gradientUnits === 1) found.gradientUnits = 'userSpaceOnUse';
  if (props.gradientTransform) {
    found.gradientTransform = `matrix(${props.gradientTransform.join(' ')})`;
  }
  return found;
}

const write = (attributes) =>
  Object.entries(attributes)
    .map(([name, value]) => ` ${name}="${escape(value)}"`)
    .join('');

function stopsOf(gradient = []) {
  const stops = [];
  for (let i = 0; i < gradient.length; i += 2) {
    stops.push(`<stop offset="${gradient[i]}" stop-color="${colorOf(gradient[i + 1])}"/>`);
  }
  return stops.join('');
}

function drawShape({ view, props, children }, propsOf) {
  const element = elements[view];
  if (!element) return '';
  const within = children.map((child) => drawShape({ ...child, props: propsOf(child) }, propsOf));
  const inside = escape(props.content ?? '') + stopsOf(props.gradient) + within.join('');
  return `<${element}${write(attributesOf(props))}>${inside}</${element}>`;
}

/** Draws a native SVG view as an element of a page. */
export function drawSvg({ props, children }, { width, height }, propsOf) {
  const { minX = 0, minY = 0, vbWidth, vbHeight, align, meetOrSlice } = props;
  const attributes = { width, height, style: 'display:block;overflow:hidden' };
  if (vbWidth) attributes.viewBox = [minX, minY, vbWidth, vbHeight].join(' ');
  const fit = ['meet', 'slice', 'none'][meetOrSlice ?? 0];
  attributes.preserveAspectRatio = fit === 'none' ? 'none' : `${align || 'xMidYMid'} ${fit}`;
  const shapes = children.map((child) => drawShape({ ...child, props: propsOf(child) }, propsOf));
  return `<svg xmlns="http://www.w3.org/2000/svg"${write(attributes)}>${shapes.join('')}</svg>`;
}
