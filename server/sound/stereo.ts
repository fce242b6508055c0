export const sampleRate = 32000;

export interface Stereo {
  left: Float32Array;
  right: Float32Array;
}
