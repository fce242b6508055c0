import { useRef, type RefObject } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { DrawingHandle } from '@/core/device/drawing';
import { Button } from '@/core/kit/Button';
import { IconButton } from '@/core/kit/IconButton';
import { useReadOut } from '@/core/kit/LiveText';
import { Motion } from '@/core/kit/Motion';
import { PageLoading } from '@/core/kit/PageLoading';
import { Popup } from '@/core/kit/Popup';
import { Pressable } from '@/core/kit/Pressable';
import { useBottomInset, useTopInset } from '@/core/kit/safeArea';
import { ScrollView } from '@/core/kit/ScrollView';
import { Text } from '@/core/kit/Text';
import { colors, levels, space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { CardArtwork } from './CardArtwork';
import type { CardDraft } from './draft';
import { PreviewButton, type Preview } from './MusicStep';
import { labels } from './texts';
import type { CardTrack } from './tracks';
import { useMaking, type Film } from './useMaking';

interface CardPreviewProps {
  draft: CardDraft;
  track?: CardTrack;
  userId: number;
  preview: Preview;
  lastVideoRef: RefObject<Film | null>;
  /** Called when the song couldn't be loaded for the film. */
  onTrackFailed: () => void;
  onClose: () => void;
}

/** The finished card over the whole window, to be saved and given away. */
export function CardPreview({
  draft,
  track,
  userId,
  preview,
  lastVideoRef,
  onTrackFailed,
  onClose,
}: CardPreviewProps) {
  const t = useTexts(labels);
  const card = useRef<DrawingHandle>(null);
  const { making, make } = useMaking({
    card,
    lastVideoRef,
    draft,
    track,
    userId,
    silence: preview.stop,
    onTrackFailed,
  });
  const window = useWindowDimensions();
  const busy = making && (making === 'image' ? t.saving : t.making);
  useReadOut(busy);
  const top = useTopInset();
  const bottom = useBottomInset();
  // The card, its song and the buttons fit the window together.
  const room = window.height - top - bottom - 350;
  const width = Math.min(window.width - 64, 380, Math.max(200, room * 0.75));
  const column = { width: Math.min(window.width - 2 * space.edge, 380) };

  function close() {
    if (making) return;
    void preview.stop();
    onClose();
  }

  return (
    <Popup visible onBack={close} style={styles.window}>
      <Motion from={{ y: 600 }} to={{}} ms={260} style={styles.page}>
        <View style={[styles.header, { paddingTop: top }]}>
          <View style={styles.side} />
          <Text look="heading" role="heading" style={styles.title}>
            {t.previewTitle}
          </Text>
          <IconButton icon="close" label={t.close} onPress={close} style={styles.side} />
        </View>
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.card}>
            <CardArtwork ref={card} draft={draft} trackTitle={track?.title} width={width} />
          </View>
          {track ? (
            <View style={[styles.song, column]}>
              <View style={styles.words}>
                <Text look="body" numberOfLines={1}>
                  {track.title}
                </Text>
                <Text look="caption" ink="faint">
                  {preview.playingId === track.id ? t.listening : t.listen}
                </Text>
              </View>
              {!making && (
                <PreviewButton
                  track={track}
                  preview={preview}
                  onPress={() => preview.play(track)}
                />
              )}
            </View>
          ) : (
            <Text look="body">{t.addMusic}</Text>
          )}
          <Text look="note" ink="soft" style={[styles.hint, column]}>
            {track ? t.previewHint : t.noTrack}
          </Text>
        </ScrollView>
        <View style={[styles.bar, column, { paddingBottom: bottom + space[12] }]}>
          {busy ? (
            <View role="status" style={styles.busy}>
              <PageLoading label={busy} />
            </View>
          ) : (
            <>
              <Button
                kind="main"
                label={t.share}
                isDisabled={!track}
                onPress={() => make('share')}
              />
              <View style={styles.pair}>
                <Button
                  label={t.saveVideo}
                  isDisabled={!track}
                  onPress={() => make('video')}
                  style={styles.half}
                />
                <Button label={t.saveImage} onPress={() => make('image')} style={styles.half} />
              </View>
              <Text look="caption" ink="faint" style={styles.hint}>
                {t.imageOnly}
              </Text>
              <Pressable role="button" onPress={close} style={styles.edit}>
                <Text look="note" ink="leaf">
                  {t.edit}
                </Text>
              </Pressable>
            </>
          )}
        </View>
      </Motion>
    </Popup>
  );
}

const styles = StyleSheet.create({
  window: { alignItems: 'stretch', justifyContent: 'flex-start' },
  page: { flex: 1, backgroundColor: colors.page, alignItems: 'center' },
  header: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: space[12],
  },
  side: { width: 44, height: 44 },
  title: { flex: 1, textAlign: 'center' },
  content: { alignItems: 'center', gap: space[12], padding: space[16] },
  card: levels.floating,
  song: { flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1 },
  hint: { textAlign: 'center' },
  bar: { gap: space[8] },
  busy: { minHeight: 120, alignItems: 'center', justifyContent: 'center' },
  pair: { flexDirection: 'row', gap: space[12] },
  half: { flex: 1 },
  edit: { alignSelf: 'center', minHeight: 44, justifyContent: 'center' },
});
