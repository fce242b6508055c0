import { playFrom, type PlayRequest } from '@/shared/playback/play';
import { reloadAudios } from '@/shared/playback/rebuild';
import type { AudioRecord, ListedAudio } from '@/shared/playback/records';
import { readArticle, readScore, type ArticleRecord, type ScoreRecord } from './records';
import { articleRequest, scoreRequest } from './requests';

/** Starts the music of a text or score from the beginning, even if it is playing already. */
function play(
  source: 'Article' | 'Score',
  sourceId: number,
  audio: AudioRecord,
  shown: { title: string; title_cht?: string; title_eng?: string; square_cover: string },
  reload: (list: ListedAudio[]) => PlayRequest['reload'],
) {
  const container = { ...shown, cover: shown.square_cover };
  const list = [{ audio, container, source, sourceId }];
  return playFrom({
    source,
    sourceId,
    list,
    reload: reload(list),
    position: 0,
    anew: true,
  });
}

export const playArticle = (article: ArticleRecord, audio: AudioRecord) =>
  play('Article', article.article_id, audio, article, (list) =>
    reloadAudios(list, articleRequest(article.article_id), readArticle, (latest) => [latest.audio]),
  );

export const playScore = (score: ScoreRecord, audio: AudioRecord) =>
  play('Score', score.score_id, audio, score, (list) =>
    reloadAudios(list, scoreRequest(score.score_id), readScore, (latest) => [
      latest.audio,
      latest.score_audio,
    ]),
  );
