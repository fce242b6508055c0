import { Button } from '@/core/kit/Button';
import { exactText, localized, useLanguage, useTexts } from '@/core/state/language';
import { texts } from '@/shared/albums/texts';
import { isPlayable } from '@/shared/playback/entries';
import type { AudioRecord } from '@/shared/playback/records';
import { TrackRow } from '@/shared/playback/tracks/TrackRow';

interface PackageAudiosProps {
  audios: AudioRecord[];
  /** Plays from the audio at this position, or all from the start. */
  play: (position?: number) => Promise<unknown>;
}

export function PlayAllButton({ audios, play }: PackageAudiosProps) {
  const { playAll } = useTexts(texts);
  if (audios.length === 0) return null;
  return (
    <Button
      kind="main"
      icon="play"
      label={`${playAll}(${audios.length})`}
      onPress={() => void play()}
    />
  );
}

/** The audios of a music package. Those that this listener can't hear are dim. */
export function PackageAudios({ audios, play }: PackageAudiosProps) {
  const language = useLanguage();
  return audios.map((audio, position) => (
    <TrackRow
      key={audio.audio_id}
      audioId={audio.audio_id}
      title={localized(audio, 'filename_without_suffix', language)}
      credits={exactText(audio, 'credits', language)}
      isVip={audio.is_vip_audio}
      isDim={!isPlayable(audio)}
      isNext={position > 0}
      onPlay={() => void play(position)}
    />
  ));
}
