import { isDrawing, isText } from './layout.mjs';
import { runsOf } from './letters.mjs';

const sides = ['x', 'y', 'width', 'height'];
const isFar = (one, other) => sides.some((side) => Math.abs(one[side] - other[side]) > 1.5);
const write = (box) => sides.map((side) => `${side} ${box[side]}`).join(', ');

const textOf = ({ view, props, children }) =>
  view === 'RCTRawText' ? props.text : children.map(textOf).join('');
function nameOf(node) {
  const picture = [node.props.source ?? []].flat()[0]?.uri;
  return `${node.view} "${node.props.accessibilityLabel ?? (textOf(node) || picture || '')}"`;
}

/**
 * Views that devices place otherwise than browsers do.
 *
 * The engine of devices keeps some old faults, so that old apps look as they did: a percentage of
 * an absolute view is taken of its parent without padding, or even of the room that the parent
 * could have had, and a row within a row is as wide as that one. And they cut off a text that is
 * higher than the room around it.
 */
function findMisplaced({ roots, places }) {
  const browser = places.layOutAsBrowsers();
  const found = [];
  /** Tells whether the view or one within it strays; only the innermost are named. */
  function look(node) {
    if (node.props.display === 'none' || isDrawing(node)) return false;
    if (node.children.map(look).some(Boolean)) return true;
    const [here, there] = [places.layout.boxOf(node), browser.boxOf(node)];
    if (!isFar(here, there)) return false;
    found.push(`${nameOf(node)} stands at ${write(here)}, but in browsers at ${write(there)}`);
    return true;
  }
  roots.forEach(look);
  return found;
}

/** Views that are there to be pressed, but whose middle no scrolling brings into the window. */
function findUnreachable({ visible, isUnread, places }) {
  const canBePressed = (node) => node.props.onClick && places.layout.has(node);
  // What can't be pressed now, such as the pages below the top one, isn't read either.
  return visible(canBePressed, isUnread).flatMap((node) => {
    const { place, shown } = places.trace(node, { isScrolledTo: true });
    const isWithin = (start, length) => {
      const middle = place[start] + place[length] / 2;
      return shown[start] < middle && middle < shown[start] + shown[length];
    };
    if (isWithin('x', 'width') && isWithin('y', 'height')) return [];
    return [`${nameOf(node)} can't be pressed: it lies at ${write(place)}`];
  });
}

/** Words that an iPhone cuts off, as it gives a whole line the height of its first word. */
function findCut({ os, visible }) {
  if (os !== 'ios') return [];
  return visible(isText).flatMap((node) => {
    const [first, ...rest] = runsOf(node);
    return rest
      .filter(({ style }) => style.fontSize > first.style.lineHeight)
      .map(
        ({ text }) => `"${text}" is cut, as it is larger than the line that "${first.text}" begins`,
      );
  });
}

/** Faults of a page that only devices show, in words. */
export const findStrays = (device) => [
  ...findMisplaced(device),
  ...findUnreachable(device),
  ...findCut(device),
];
