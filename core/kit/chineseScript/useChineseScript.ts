import { useEffect, useState } from 'react';

import type * as Converter from '.';

export type ChineseScript = Pick<
  typeof Converter,
  'convertToHant' | 'convertToHans' | 'adjustTextWithLang'
>;

const asWritten: ChineseScript = {
  convertToHant: (text) => text,
  convertToHans: (text) => text,
  adjustTextWithLang: (text) => text,
};

let loaded: ChineseScript | undefined;

/**
 * The converter for screens. Its tables are too large for the first screen, so they load when a
 * screen first asks; until then texts stay as they were written.
 */
export function useChineseScript(): ChineseScript {
  const [script, setScript] = useState(loaded ?? asWritten);

  useEffect(() => {
    if (loaded) return;
    let isShown = true;
    import('.').then(
      (module) => {
        loaded = module;
        if (isShown) setScript(module);
      },
      () => console.warn('chinese script: tables not loaded'),
    );
    return () => {
      isShown = false;
    };
  }, []);

  return script;
}
