import { playFrom } from '@/shared/playback/play';
import { reloadFrom } from '@/shared/playback/rebuild';
import type { AudioRecord, ListedAudio } from '@/shared/playback/records';
import { readArticle, readScore, type ArticleRecord, type ScoreRecord } from './records';
import { articleRequest, scoreRequest } from './requests';

function listOne(
  source: 'Article' | 'Score',
  sourceId: number,
  shown: { title: string; title_cht?: string; title_eng?: string; square_cover: string },
  audio: AudioRecord | undefined,
): ListedAudio[] {
  const container = { ...shown, cover: shown.square_cover };
  return audio ? [{ audio, container, source, sourceId }] : [];
}

/** Starts the music of a text from the beginning, even if it is playing already. */
export function playArticle(article: ArticleRecord) {
  const { article_id: sourceId } = article;
  const toList = (latest: ArticleRecord) => listOne('Article', sourceId, latest, latest.audio);
  return playFrom({
    source: 'Article',
    sourceId,
    list: toList(article),
    reload: reloadFrom(articleRequest(sourceId), readArticle, toList),
    position: 0,
    anew: true,
  });
}

/** The same for one of a score's two recordings, which may share a number. */
export function playScore(score: ScoreRecord, audio: AudioRecord) {
  const { score_id: sourceId } = score;
  const name = audio === score.score_audio ? 'score_audio' : 'audio';
  const toList = (latest: ScoreRecord) => listOne('Score', sourceId, latest, latest[name]);
  return playFrom({
    source: 'Score',
    sourceId,
    list: toList(score),
    reload: reloadFrom(scoreRequest(sourceId), readScore, toList),
    position: 0,
    anew: true,
  });
}
