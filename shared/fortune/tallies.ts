import {
  elements,
  getBranchAttr,
  getStemAttr,
  hiddenStemsOf,
  pillarsOf,
  type Chart,
} from './symbols';

/** One counter of an element's pile. */
export interface ElementPosition {
  /** Row of the pile; row 0 is nearest the middle of the diagram. */
  rowIndex: number;
  /** Place within the row, from right to left. */
  colIndex: number;
  /** 1 for a stem that is hidden in a branch. */
  elementType: 0 | 1;
}

/** How often an element occurs in a chart, as the diagram shows it. */
export interface ElementTally {
  normal: number;
  hidden: number;
  elementsPosition: readonly ElementPosition[];
  /** Number of the element. */
  index: number;
  text: string;
}

const LAST_ROW = 5;

/** Lays out a pile: each row has one counter more, and fills from its middle outward. */
export function getElementsPosition(normal: number, hidden: number): ElementPosition[] {
  return Array.from({ length: normal + hidden }, (_, counter) => {
    let rowIndex = 0;
    let place = counter;
    while (rowIndex < LAST_ROW && place > rowIndex) place -= ++rowIndex;
    const length = rowIndex + 1;
    const side = place % 2 === length % 2 ? 1 : -1;
    const colIndex = Math.floor(length / 2) + side * Math.ceil(place / 2);
    return { rowIndex, colIndex, elementType: counter < normal ? 0 : 1 };
  });
}

function tallyOf(index: number, normal: number, hidden: number): ElementTally {
  const elementsPosition = getElementsPosition(normal, hidden);
  return { normal, hidden, elementsPosition, index, text: elements.charAt(index) };
}

/** The elements around a chart: what the diagram draws, on the page and in the temple. */
export interface ElementReading {
  /** Element of the day's stem, which stands at the top. */
  dayMasterIndex: number;
  /** That stem and its element. */
  dayMasterText: string;
  /** All five, clockwise from the top, in the order in which they generate each other. */
  elementTallies: readonly ElementTally[];
}

/** What the diagram shows before anything was asked. */
export const firstReading: ElementReading = {
  dayMasterIndex: 0,
  dayMasterText: '',
  elementTallies: [...elements].map((_, index) => tallyOf(index, 1, 0)),
};

export function countElements(chart: Chart): ElementReading {
  const pillars = pillarsOf(chart);
  const shown = pillars.flatMap(({ stem, branch }) => [getStemAttr(stem), getBranchAttr(branch)]);
  const hidden = pillars.flatMap(({ branch }) =>
    [...hiddenStemsOf(branch)].slice(1).map(getStemAttr),
  );
  const dayMasterIndex = getStemAttr(chart.day.stem).element;
  return {
    dayMasterIndex,
    dayMasterText: chart.day.stem + elements.charAt(dayMasterIndex),
    elementTallies: [...elements].map((_, place) => {
      const index = (dayMasterIndex + place) % elements.length;
      const ofElement = ({ element }: { element: number }) => element === index;
      return tallyOf(index, shown.filter(ofElement).length, hidden.filter(ofElement).length);
    }),
  };
}
