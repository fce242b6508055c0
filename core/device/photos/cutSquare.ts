import { centre, fill, zoom } from './placing';
import { squareSize, type PickerTexts } from './types';

const page = `
  <style>
    .cut-square { margin: auto; padding: 0; border: 0; background: none; overflow: visible;
      font: 16px system-ui, sans-serif; animation: cut-square 200ms ease-out; }
    .cut-square::backdrop { background: rgba(20, 22, 20, 0.9); }
    @keyframes cut-square { from { opacity: 0; } }
    .cut-square canvas { display: block; width: min(86vw, 62vh, 420px); aspect-ratio: 1;
      border-radius: 12px; cursor: grab; touch-action: none; }
    .cut-square canvas:active { cursor: grabbing; }
    .cut-square form { display: flex; justify-content: space-between; margin-top: 24px; }
    .cut-square button { min-width: 104px; padding: 12px 24px; border: 0; border-radius: 24px;
      color: #fff; background: rgba(255, 255, 255, 0.16); font: inherit; cursor: pointer; }
    .cut-square button[value] { background: #4f8a38; font-weight: 600; }
  </style>
  <canvas></canvas>
  <form method="dialog"><button></button><button value="choose" autofocus></button></form>`;

/** The window's side in pixels: sharp on any screen. All places are counted in these. */
const side = 840;

/** Lets the user drag and zoom a picture behind a square window; nothing when given up. */
export async function cutSquare(file: File, texts: PickerTexts): Promise<string | undefined> {
  const picture = await createImageBitmap(file).catch(() => undefined);
  if (!picture) return undefined;

  const dialog = document.createElement('dialog');
  dialog.className = 'cut-square';
  dialog.innerHTML = page;
  const view = dialog.querySelector('canvas')!;
  const [cancel, choose] = dialog.querySelectorAll('button');
  cancel!.textContent = texts.cancel;
  choose!.textContent = texts.choose;
  view.width = side;
  view.height = side;

  let place = centre(picture, side);

  function draw(canvas: HTMLCanvasElement) {
    const pen = canvas.getContext('2d')!;
    const { x, y, scale } = place;
    pen.scale(canvas.width / side, canvas.width / side);
    // A picture may be partly clear, which a JPEG can't be.
    pen.fillStyle = '#fff';
    pen.fillRect(0, 0, side, side);
    pen.drawImage(picture!, x, y, picture!.width * scale, picture!.height * scale);
    pen.resetTransform();
  }

  function moveTo(next: typeof place) {
    place = next;
    draw(view);
  }

  const fingers = new Map<number, { x: number; y: number }>();

  function toPoint(event: MouseEvent) {
    const unit = side / view.clientWidth;
    return { x: event.offsetX * unit, y: event.offsetY * unit };
  }

  view.onpointerdown = (event) => {
    view.setPointerCapture(event.pointerId);
    fingers.set(event.pointerId, toPoint(event));
  };
  view.onpointerup = view.onpointercancel = (event) => void fingers.delete(event.pointerId);
  view.onpointermove = (event) => {
    const before = fingers.get(event.pointerId);
    if (!before) return;
    const now = toPoint(event);
    fingers.set(event.pointerId, now);
    const other = [...fingers].find(([id]) => id !== event.pointerId)?.[1];
    if (other) {
      const distance = (from: typeof now) => Math.hypot(from.x - other.x, from.y - other.y) || 1;
      const by = distance(now) / distance(before);
      moveTo(zoom(picture, side, place, by, (now.x + other.x) / 2, (now.y + other.y) / 2));
    } else {
      const moved = { ...place, x: place.x + now.x - before.x, y: place.y + now.y - before.y };
      moveTo(fill(picture, side, moved));
    }
  };
  view.onwheel = (event) => {
    event.preventDefault();
    const { x, y } = toPoint(event);
    moveTo(zoom(picture, side, place, Math.exp(-event.deltaY / 400), x, y));
  };

  draw(view);
  document.body.append(dialog);
  dialog.showModal();
  await new Promise((resolve) => dialog.addEventListener('close', resolve));
  dialog.remove();
  if (dialog.returnValue !== 'choose') return undefined;

  const result = document.createElement('canvas');
  result.width = squareSize;
  result.height = squareSize;
  draw(result);
  return result.toDataURL('image/jpeg', 0.9).split(',')[1];
}
