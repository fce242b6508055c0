import { albumById } from '../content';
import { compilations } from '../content/audioDramas';
import { discoveries, type Link, type Place, type Story } from '../content/discover';
import { musicVideos } from '../content/musicVideos';
import { productById } from '../content/products';
import { articles, books, inThree } from '../content/reading';
import { albumRecord, named } from '../content/records';
import { seriesById } from '../content/screen/series';
import type { Text } from '../content/types';
import { page } from '../http/paging';
import { json } from '../http/reply';
import { route, type Call } from '../http/router';
import { drawnUrl, pictureUrl } from '../media';
import { films } from '../videos';

function pictures(entry: Story | Place, origin: string) {
  if ('page' in entry && entry.isDrawn) {
    return { cover: drawnUrl(origin, `covers/${entry.page}.webp`) };
  }
  const draw = (size: `${number}x${number}`) =>
    'page' in entry
      ? pictureUrl(origin, 'place', entry.id, { size })
      : pictureUrl(origin, 'video', `story${entry.id}`, {
          about: entry.scene,
          ...(entry.isWhite && { paper: 'white' }),
          size,
        });
  return { cover: draw('900x660'), cover_for_pad: draw('1240x768') };
}

const ipRecord = (entry: Story | Place, { origin }: Call) => ({
  influential_property_id: entry.id,
  ...named('name', inThree(entry.name)),
  ...named('slogan', inThree(entry.slogan)),
  ...pictures(entry, origin),
  ...('page' in entry ? { mode_type: 1, screen_name: entry.page } : { mode_type: 0 }),
});

interface Linked {
  title: Text;
  cover: string;
  object?: object;
}

const withId = <Item extends { id: number }>(items: readonly Item[], id: number) =>
  items.find((item) => item.id === id)!;

function bookRecord(id: number, index: number, origin: string) {
  const book = withId(books, id);
  const look = { size: '706x1012', about: book.scene, title: book.title[0] } as const;
  return {
    book_id: id,
    ...named('title', inThree(book.title)),
    cover_image_url: pictureUrl(origin, 'article', `book${id}`, look),
    index,
  };
}

const square = '400x400';

/** The picture of a page: its own among the discoveries, or else one of what its title names. */
function doorPicture(page: string, about: string, origin: string) {
  const place = discoveries.find((entry) => 'page' in entry && entry.page === page);
  return place
    ? pictures(place, origin).cover
    : pictureUrl(origin, 'article', `door${page}`, { about, size: square });
}

/** What a link leads to, as the story's page shows it. */
function linked(link: Link, origin: string): Linked {
  const [type, id] = link;
  switch (type) {
    case 'article': {
      const { title, scene: about } = withId(articles, id);
      return {
        title: inThree(title),
        cover: pictureUrl(origin, 'article', id, { about, size: square }),
      };
    }
    case 'book': {
      const object = bookRecord(id, 0, origin);
      return { title: inThree(withId(books, id).title), cover: object.cover_image_url, object };
    }
    case 'bookcomp': {
      const shelf = link[2].map((book, index) => bookRecord(book, index, origin));
      return { title: inThree(id), cover: shelf[0]!.cover_image_url, object: { books: shelf } };
    }
    case 'audiodramacomp': {
      const { title, scene: about } = withId(compilations, id);
      const cover = pictureUrl(origin, 'album', `drama${id}`, { title: title[0], about });
      return { title: inThree(title), cover };
    }
    case 'shortvideocomp': {
      const { title, orientation } = seriesById.get(id)!;
      return {
        title,
        cover: pictureUrl(origin, 'video', `series${id}`, { about: title[0], size: square }),
        object: { short_video_comp_id: id, orientation },
      };
    }
    case 'musicvideo': {
      const { title, film } = withId(musicVideos, id);
      const { about } = films[film];
      return { title, cover: pictureUrl(origin, 'video', id, { about, size: square }) };
    }
    case 'product':
      return { title: productById.get(id)!.name, cover: pictureUrl(origin, 'product', id) };
    case 'game':
      return { title: inThree(id), cover: pictureUrl(origin, 'place', 111, { size: square }) };
    case 'miniprogram':
      return {
        title: inThree(id),
        cover: doorPicture(link[2], id[0], origin),
        object: { mode_type: 1, screen_name: link[2] },
      };
  }
}

function contentRecord(link: Link, index: number, story: Story, origin: string) {
  const [type, id, third] = link;
  const { title, cover, object = {} } = linked(link, origin);
  return {
    influential_property_content_id: story.id * 100 + index,
    content_type: type,
    object_id: typeof id === 'number' ? id : typeof third === 'number' ? third : index + 1,
    ...named('title', title),
    cover,
    index,
    content_object: object,
  };
}

const detailRecord = (story: Story, call: Call) => ({
  ...ipRecord(story, call),
  ...named('description', inThree(story.about)),
  album: story.album === undefined ? null : albumRecord(albumById.get(story.album)!, call),
  content_types: [...new Set(story.links.map(([type]) => type))],
  contents: story.links.map((link, index) => contentRecord(link, index, story, call.origin)),
});

export const discoverRoutes = [
  route('GET', 'influential_property', (call) =>
    page(call, discoveries, (entry) => ipRecord(entry, call)),
  ),
  route('GET', 'influential_property/:id', (call) => {
    const entry = discoveries.find(({ id }) => id === Number(call.params.id));
    return entry && 'about' in entry
      ? detailRecord(entry, call)
      : json({ error_message: 'No such story' }, 404);
  }),
];
