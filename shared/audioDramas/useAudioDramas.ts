import { useList, useRecord } from '@/core/loading';
import { markRead } from '@/core/server/readMarkers';
import { checkVipValid } from '@/shared/membership/sync';
import { goOnWhole } from './play';
import { readAudioDramaCard, readAudioDramaComp } from './records';

/** A compilation's page. */
export const useAudioDrama = (id: string | number) =>
  useRecord({
    request: { path: ['audio_drama_comp', id] },
    read: readAudioDramaComp,
    needs: ['is_vip'],
    onReply(compilation, userId) {
      void markRead('AudioDramaComp', id);
      goOnWhole(compilation);
      checkVipValid(compilation, userId);
    },
  });

export const useAudioDramas = () =>
  useList({
    request: { path: ['audio_drama_comp'], query: { limit: 10 } },
    read: readAudioDramaCard,
    idOf: (compilation) => compilation.audio_drama_comp_id,
    needs: ['is_vip'],
    marker: 'AudioDramaComp',
  });
