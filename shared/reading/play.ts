import { playFrom } from '@/shared/playback/play';
import type { AudioRecord } from '@/shared/playback/records';
import type { ArticleRecord, ScoreRecord } from './records';

/** Starts the music of a text or score from the beginning, even if it is playing already. */
function play(
  source: 'Article' | 'Score',
  sourceId: number,
  audio: AudioRecord,
  shown: { title: string; title_cht?: string; title_eng?: string; square_cover: string },
) {
  const container = { ...shown, cover: shown.square_cover };
  return playFrom({
    source,
    sourceId,
    list: [{ audio, container, source, sourceId }],
    position: 0,
    anew: true,
  });
}

export const playArticle = (article: ArticleRecord, audio: AudioRecord) =>
  play('Article', article.article_id, audio, article);

export const playScore = (score: ScoreRecord, audio: AudioRecord) =>
  play('Score', score.score_id, audio, score);
