import { decodeQR } from 'qr/decode.js';

/** Large enough for a code that fills a fifth of the picture, small enough for a quick look. */
const maxSide = 900;

const canvas = document.createElement('canvas');

/** The text of a QR code in a picture, or nothing. */
export function readCode(picture: CanvasImageSource, width: number, height: number) {
  const scale = Math.min(1, maxSide / Math.max(width, height));
  canvas.width = Math.round(width * scale);
  canvas.height = Math.round(height * scale);
  const pen = canvas.getContext('2d', { willReadFrequently: true })!;
  // Transparent parts of a picture count as white.
  pen.fillStyle = '#fff';
  pen.fillRect(0, 0, canvas.width, canvas.height);
  pen.drawImage(picture, 0, 0, canvas.width, canvas.height);
  try {
    return decodeQR(pen.getImageData(0, 0, canvas.width, canvas.height));
  } catch {
    return undefined;
  }
}
