import { toMei, type Heading } from './mei';
import { notate, type Setting } from './notation';
import { serif } from '../pictures/lettering';
import type { Piece } from '../sound';

export type { Heading, Setting };

/** A page of paper, in tenths of a millimetre. */
const options = {
  pageWidth: 2100,
  pageHeight: 2970,
  pageMarginTop: 110,
  pageMarginBottom: 90,
  pageMarginLeft: 130,
  pageMarginRight: 130,
  scale: 40,
  breaks: 'encoded',
  header: 'encoded',
  footer: 'none',
  bottomMarginHeader: 7,
  justifyVertically: true,
  spacingSystem: 14,
  spacingStaff: 9,
  smuflTextFont: 'none',
};

/** The library takes a moment to start, so it does so for the first score that is opened. */
async function openEngraver() {
  const { default: verovio } = await import('verovio');
  const { module } = verovio;
  // It starts once, also when the server's own code is loaded anew.
  if (!module.HEAPU8) {
    await new Promise<void>((resolve) => {
      module.onRuntimeInitialized = resolve;
    });
  }
  // It also warns of tight lines, which would stand in the terminal of whoever tries the app.
  verovio.enableLog(verovio.LOG_ERROR);
  return new verovio.toolkit();
}

let opening: ReturnType<typeof openEngraver> | undefined;

/** Sets a piece as sheet music, a drawing for each page. */
export async function engrave(piece: Piece, setting: Setting, heading: Heading): Promise<string[]> {
  const engraver = await (opening ??= openEngraver());
  engraver.setOptions(options);
  engraver.loadData(toMei(notate(piece, setting), setting, heading));
  return Array.from({ length: engraver.getPageCount() }, (_, index) =>
    onPaper(engraver.renderToSVG(index + 1)),
  );
}

/** On paper, and with the letters of the other pictures. */
const onPaper = (drawing: string) =>
  drawing
    .replace(
      /<svg[^>]*>/,
      '$&<rect width="100%" height="100%" fill="#fffefa" style="stroke:none"/>',
    )
    .replace('"Times, serif"', `"Times New Roman,${serif}"`);
