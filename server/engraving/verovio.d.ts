/** The part of the engraving library that is used here. */
declare module 'verovio' {
  interface Toolkit {
    setOptions(options: Record<string, unknown>): void;
    loadData(data: string): boolean;
    getPageCount(): number;
    renderToSVG(page: number): string;
  }
  const verovio: {
    module: { HEAPU8?: Uint8Array; onRuntimeInitialized: () => void };
    toolkit: new () => Toolkit;
    LOG_ERROR: number;
    enableLog(level: number): void;
  };
  export default verovio;
}
