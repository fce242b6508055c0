import { useEffect, useEffectEvent } from 'react';
import { isRecord } from '@/core/isRecord';
import { useRecord } from '@/core/loading';
import { list, maybe, number, record, text, type Fields, type Reader } from '@/core/loading/read';
import type { Piece } from './pieces';
import { albumQuestion, animationQuestion } from './questions';
import type { Scene } from './scene';

/**
 * Returns what a part of the reply changes in the scene; undefined when the reply lacks that part.
 */
type Step = (reply: Fields, scene: Scene) => Record<string, Partial<Piece>> | undefined;

export const readLines = list(
  record({ CHS: maybe(text()), CHT: maybe(text()), ENG: maybe(text()) }),
);

/** The lines of a figure: `{belmo: {speak_texts: […]}}`. Without a list it keeps those it has. */
export const linesOf =
  (field: string, name: string, { isOptional = false } = {}): Step =>
  (reply, scene) => {
    const figure = reply[field];
    if (!isRecord(figure)) return isOptional ? {} : undefined;
    const { speech } = scene.get(name);
    if (!speech || !Array.isArray(figure.speak_texts)) return {};
    return { [name]: { speech: { ...speech, lines: readLines(figure.speak_texts) } } };
  };

const readPoster = record({ cover: text(), title: text(), titleCHT: text(), titleENG: text() });

const questions = { album: albumQuestion, animation: animationQuestion };

/**
 * What hangs on the wall: `{albums: {poster, album1, album2}}`. `picture` names the piece that shows
 * them all, `areas` those that lead to each.
 */
export function postersOf(kind: 'album' | 'animation', picture: string, areas: readonly string[]) {
  const wallOf = (reply: Fields) => reply[`${kind}s`];
  const showAll: Step = (reply) => {
    const wall = wallOf(reply);
    if (!isRecord(wall)) return undefined;
    const address = text()(wall.poster);
    return address ? { [picture]: { picture: address } } : {};
  };
  const leadToEach = areas.map((name, index): Step => {
    return (reply) => {
      const wall = wallOf(reply);
      const poster = isRecord(wall) ? readPoster(wall[`${kind}${index + 1}`]) : undefined;
      const id = number()(poster?.[`${kind}_id` as never]);
      if (!poster || id === undefined) return undefined;
      const { cover, title, titleCHT, titleENG } = poster;
      const question = questions[kind]({ id, cover, title: [title, titleCHT, titleENG] });
      return { [name]: { question } };
    };
  });
  return [showAll, ...leadToEach];
}

export function applyWords(reply: Fields, scene: Scene, steps: readonly Step[]) {
  for (const step of steps) {
    const changes = step(reply, scene);
    // When a part is missing, all later parts stay as the app brings them.
    if (!changes) return;
    scene.changeEach(changes);
  }
}

const readReply: Reader<Fields> = (reply) =>
  isRecord(reply) && reply.code === 200 ? reply : undefined;

/** What the server has for a place. */
export const useReply = (space: string) =>
  useRecord({
    request: { base: '/api/space/', path: [space], isAnonymous: true },
    read: readReply,
  }).record;

/** Asks the server what is said and shown in a place, and changes the scene in the given order. */
export function useWords(space: string, scene: Scene, steps: readonly Step[]) {
  const reply = useReply(space);
  const apply = useEffectEvent((fields: Fields) => applyWords(fields, scene, steps));
  useEffect(() => {
    if (reply) apply(reply);
  }, [reply]);
}
