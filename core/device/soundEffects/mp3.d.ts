declare module '*.mp3' {
  /** On devices a number that stands for the file, in a browser its address. */
  const source: number | string;
  export default source;
}
