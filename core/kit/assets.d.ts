/** Files that the build packs with the app; what stands for them goes into a picture's `source`. */
declare module '*.svg' {
  const source: number;
  export default source;
}
declare module '*.png' {
  const source: number;
  export default source;
}
declare module '*.gif' {
  const source: number;
  export default source;
}
declare module '*.webp' {
  const source: number;
  export default source;
}
