import { albumOf, albums, smartLabels, smartList } from '../content';
import { products, specialProducts, type Product } from '../content/products';
import {
  albumCover,
  albumRecord,
  audioRecord,
  membershipFields,
  named,
  productRecord,
  smartLabelRecord,
  sourceFields,
  type Reader,
} from '../content/records';
import type { Album, Audio, SmartLabel, Text } from '../content/types';
import { page } from '../http/paging';
import { json } from '../http/reply';
import { route, type Call } from '../http/router';
import { pictureUrl } from '../media';
import { keep, type State } from '../state';

const LABELS_IN_A_BATCH = 4;

/** The next labels that the reader hasn't seen; when too few are left, it starts over from the first. */
function nextLabels(excluded: ReadonlySet<number>) {
  const unseen = smartLabels.filter(({ id }) => !excluded.has(id));
  const startsOver = unseen.length < LABELS_IN_A_BATCH;
  return { labels: (startsOver ? smartLabels : unseen).slice(0, LABELS_IN_A_BATCH), startsOver };
}

function smartListRecord(audio: Audio, reader: Reader) {
  return {
    audio: audioRecord(audio, reader),
    ...sourceFields(audio, reader.origin),
    content_object: albumRecord(albumOf(audio), reader),
  };
}

function recommended(title: Text, cover: string, content: object, more: object = {}) {
  return { ...named('title', title), cover_image_url: cover, content_object: content, ...more };
}

const recommendLabel = (label: SmartLabel, { origin }: Reader) =>
  recommended(
    label.text,
    pictureUrl(origin, 'smart', label.id),
    { smart_label_id: label.id },
    {
      ...named('subtitle', label.subtitle),
      ...named('copyright_information', ['岚栖音乐', '嵐棲音樂', 'Corvala Music']),
      english_title: label.text[2],
      release_date: label.released,
      is_new: label.isNew,
    },
  );
const recommendAlbum = (album: Album, reader: Reader) =>
  recommended(album.title, albumCover(album, reader.origin), albumRecord(album, reader));
const recommendProduct = (product: Product, { origin }: Reader) =>
  recommended(
    product.name,
    pictureUrl(origin, 'product', product.id),
    productRecord(product, origin),
  );

/** A section of the recommendations: all its items, and how many of them one batch has. */
function section<Item>(
  items: readonly Item[],
  size: number,
  draw: (item: Item, reader: Reader) => object,
) {
  return (reader: Reader, batch: number) =>
    Array.from({ length: Math.min(size, items.length) }, (_, index) =>
      draw(items[(batch * size + index) % items.length]!, reader),
    );
}

const sections: Record<string, ReturnType<typeof section>> = {
  smart_label: section(smartLabels, 10, recommendLabel),
  ost_album: section(
    albums.filter(({ type }) => type === 0),
    6,
    recommendAlbum,
  ),
  original_album: section(
    albums.filter(({ type }) => type === 1),
    8,
    recommendAlbum,
  ),
  product: section([...specialProducts, ...products], 4, recommendProduct),
};

/** How many batches each section has given out. */
const batches = keep((_: State) => new Map<string, number>());

function nextBatch(call: Call) {
  const name = call.params.section ?? '';
  const draw = sections[name];
  if (!draw) return json({ error_message: 'No such section' }, 404);
  const batch = (batches(call.state).get(name) ?? 0) + 1;
  batches(call.state).set(name, batch);
  return { data: draw(call, batch) };
}

export const homeRoutes = [
  route('GET', 'smart_label', (call) => {
    const excluded = (call.query.get('exclude_ids') ?? '').split(',').filter(Boolean).map(Number);
    const { labels, startsOver } = nextLabels(new Set(excluded));
    return {
      meta: { next: null, exclude_reset: startsOver },
      objects: labels.map((label) => smartLabelRecord(label, call)),
    };
  }),
  route('GET', 'smart_label/:id', (call) => {
    const label = smartLabels.find(({ id }) => id === Number(call.params.id));
    if (!label) return json({ error_message: 'No such smart label' }, 404);
    return { ...smartLabelRecord(label, call), unlock_mode: 0, ...membershipFields(call.user) };
  }),
  route('GET', 'smart_list', (call) =>
    page(call, smartList, (audio) => smartListRecord(audio, call)),
  ),
  route('GET', 'recommend_content', (call) => ({
    data: Object.fromEntries(Object.entries(sections).map(([name, draw]) => [name, draw(call, 0)])),
  })),
  route('GET', 'recommend_content/:section', nextBatch),
];
