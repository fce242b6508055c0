import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import record from '@/assets/pictures/scenes/gardenPanels/record.svg';
import { Image } from '@/core/kit/Image';
import { PageLoading } from '@/core/kit/PageLoading';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { Turning } from '@/shared/animations/Turning';
import { usePlaying } from '@/shared/playback/tracks/PlayRing';
import type { CatalogWork } from '@/shared/works/records';
import { Action, C, GardenIcon, inkOf, Touch } from './look';
import { TextField } from './TextField';
import { texts } from './texts';
import type { Garden } from './useGarden';
import { useGardenMusic, useWorks } from './useGardenMusic';

interface MusicPanelProps {
  garden: Garden;
  isOpen: boolean;
  onClose: () => void;
}

/** Where music is chosen that plays on in the garden. */
export function MusicPanel({ garden, isOpen, onClose }: MusicPanelProps) {
  const t = useTexts(texts);
  const [query, setQuery] = useState('');
  const { isLoading, works, retry } = useWorks(query);
  const { starting, play } = useGardenMusic({
    isOpen,
    onPlaying: onClose,
    onFailed: () => garden.say('playbackError'),
  });
  return (
    <>
      <Text look="note" style={[inkOf.muted, styles.note]}>
        {t.musicPickerNote}
      </Text>
      <TextField
        label={t.search}
        value={query}
        onChangeText={setQuery}
        maxLength={80}
        returnKeyType="search"
        clearButtonMode="while-editing"
      />
      <View style={styles.list}>
        {isLoading && <PageLoading color={C.green} style={styles.waiting} />}
        {!isLoading && !works && (
          <>
            <Text look="note" style={[inkOf.muted, styles.middle]}>
              {t.networkError}
            </Text>
            <Action text={t.retry} secondary onPress={retry} />
          </>
        )}
        {!isLoading &&
          works?.map((work) => (
            <Work
              key={work.id}
              work={work}
              isStarting={work.id === starting}
              disabled={starting !== undefined && work.id !== starting}
              onPress={() => {
                if (starting) return;
                garden.say(undefined);
                void play(work);
              }}
            />
          ))}
        {!isLoading && works && (
          <Text look="note" style={[inkOf.muted, styles.middle]}>
            {works.length > 0 ? t.libraryMore : t.noMusic}
          </Text>
        )}
      </View>
    </>
  );
}

/** How long the record of the piece that plays takes to turn once. */
const TURN_MS = 6000;

interface WorkProps {
  work: CatalogWork;
  isStarting: boolean;
  disabled: boolean;
  onPress: () => void;
}

function Work({ work, isStarting, disabled, onPress }: WorkProps) {
  const t = useTexts(texts);
  const { title, artist, albumTitle, isAudition } = work;
  const { isCurrent, isPlaying } = usePlaying(Number(work.id));
  return (
    <Touch label={`${t.play} ${title}`} disabled={disabled} onPress={onPress} style={styles.work}>
      <Turning ms={TURN_MS} isTurning={isPlaying}>
        <Image source={record} style={styles.record} />
      </Turning>
      <View style={styles.words}>
        <Text look="body" numberOfLines={2} style={isCurrent ? inkOf.green : inkOf.ink}>
          {title}
        </Text>
        <Text look="caption" numberOfLines={2} style={inkOf.muted}>
          {artist || albumTitle}
        </Text>
      </View>
      {isAudition && (
        <Text look="caption" style={inkOf.green}>
          {t.trial}
        </Text>
      )}
      {isStarting ? <PageLoading light color={C.green} /> : <GardenIcon name="play" size={19} />}
    </Touch>
  );
}

const styles = StyleSheet.create({
  note: { marginBottom: space[12] },
  list: { paddingTop: space[8] },
  waiting: { marginTop: space[40] },
  middle: { textAlign: 'center', marginVertical: space[16] },
  work: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    minHeight: 60,
    paddingVertical: space[8],
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: C.line,
  },
  record: { width: 40, height: 40 },
  words: { flex: 1, gap: 2 },
});
