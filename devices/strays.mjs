import { Errata } from 'yoga-layout';
import { createLayout, isDrawing } from './layout.mjs';

const isFar = (one, other) =>
  ['x', 'y', 'width', 'height'].some((side) => Math.abs(one[side] - other[side]) > 1.5);
const textOf = ({ view, props, children }) =>
  view === 'RCTRawText' ? props.text : children.map(textOf).join('');

/**
 * Views that devices place otherwise than browsers do, each with both places.
 *
 * The engine of devices keeps some old faults, so that old apps look as they did: a percentage of
 * an absolute view is taken of its parent without padding, or even of the room that the parent
 * could have had, and a row within a row is as wide as that one. And they cut off a text that is
 * higher than the room around it.
 */
export function findStrays({ roots, places, os, size }) {
  const { propsOf } = places;
  const browser = createLayout({ os, size, errata: Errata.None, cutsTexts: false, propsOf });
  browser.layOut(roots, () => {});
  const strays = [];
  /** Tells whether the view or one within it strays; only the innermost are named. */
  function look(node) {
    if (node.props.display === 'none' || isDrawing(node)) return false;
    if (node.children.map(look).some(Boolean)) return true;
    const boxes = { onDevices: places.layout.boxOf(node), inBrowsers: browser.boxOf(node) };
    if (!isFar(boxes.onDevices, boxes.inBrowsers)) return false;
    const picture = [node.props.source ?? []].flat()[0]?.uri;
    strays.push({ view: node.view, shows: textOf(node) || picture, ...boxes });
    return true;
  }
  roots.forEach(look);
  browser.free();
  return strays;
}
