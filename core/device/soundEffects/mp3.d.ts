declare module '*.mp3' {
  /** A number that stands for the file on devices, its address in a browser. */
  const source: number | string;
  export default source;
}
