import { json, KEPT, text } from '../http/reply';
import { route } from '../http/router';
import { keep, type State } from '../state';

type Upload = { type: string; bytes: Buffer };

const uploads = keep((_: State) => new Map<string, Upload>());

const KINDS = [
  { type: 'image/jpeg', begins: 'ffd8ff' },
  { type: 'image/png', begins: '89504e47' },
  { type: 'image/webp', begins: '52494646' },
];

/** The path of an uploaded picture by the key that its upload was answered with, or `null`. */
export function uploadPath(state: State, key: string) {
  return uploads(state).has(key) ? `/media/uploads/${key}` : null;
}

export const uploadRoutes = [
  route('POST', 'media/upload_base64_image', ({ state, rawBody }) => {
    const bytes = Buffer.from(rawBody, 'base64');
    const kind = KINDS.find(({ begins }) => bytes.toString('hex', 0, 4).startsWith(begins));
    if (!kind) return json({ error_message: 'Not a picture' }, 400);
    const key = `upload${state.nextId++}`;
    uploads(state).set(key, { type: kind.type, bytes });
    return { key };
  }),
  route('GET', '/media/uploads/:key', ({ state, params }) => {
    const upload = uploads(state).get(params.key ?? '');
    if (!upload) return text('Not found', 404);
    return { status: 200, headers: { 'Content-Type': upload.type, ...KEPT }, body: upload.bytes };
  }),
];
