/*
 * Shows music videos as a grid of tiles, for a given choice of classes. ScreeningRoom passes a
 * fixed choice; MusicVideos joins the choice with the page's hasNewContent into a list request and
 * draws a tile for each record. A tap marks the record as opened in that same list and then opens
 * it. Phones differ from other layouts in columns, gap, picture shape and how the subject is
 * translated.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ListPage } from '@/core/kit/page/ListPage';
import { Quiet } from '@/core/kit/page/Quiet';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { useList } from '@/core/loading';
import { usePageParams } from '@/core/navigation';
import { getLayout } from '@/core/state';
import { exactText, localized, useLanguage } from '@/core/state/language';
import { openContent } from '@/shared/content/openContent';
import { NewBadge } from '@/shared/reading/NewBadge';
import { idOf, readMusicVideo, type MusicVideoRecord } from './records';
import { listRequest, screeningRoom, type MusicVideoClasses } from './requests';

/**
 * A function and not a constant, so the layout is asked for at each use instead of once when the
 * module loads.
 */
const isPhone = () => getLayout() === 'phone';

/** The music videos of the screening room. */
export default function ScreeningRoom() {
  return <MusicVideos musicVideoClasses={screeningRoom} />;
}

/** The music videos of one class, of several, or all. */
export function MusicVideos(classes: MusicVideoClasses) {
  // The props object goes to listRequest whole, so a field added to MusicVideoClasses becomes a
  // prop of this component as well.
  const { hasNewContent = false } = usePageParams('Videos');
  const videos = useList({
    request: listRequest(classes, hasNewContent),
    read: readMusicVideo,
    idOf,
    marker: 'MusicVideo',
  });
  // Off phones a card takes 0.3 of the shorter side less 100: a window of 1024 by 768 gives (768 -
  // 100) * 0.3 = 200.4. Swapping width and height leaves that result as it is.
  const { width, height } = useWindowDimensions();
  return (
    <ListPage
      load={videos}
      idOf={idOf}
      columns={isPhone() ? 2 : undefined}
      cardWidth={isPhone() ? undefined : (Math.min(width, height) - 100) * 0.3}
      gap={isPhone() ? 12 : 24}
      endThreshold={0.5}
      quiet={
        <Quiet picture={[styles.cover, isPhone() && styles.phoneCover]} words={styles.title} />
      }
      renderItem={({ item }) => (
        <Tile
          video={item}
          onPress={() => {
            videos.markOpened(item);
            openContent('musicVideo', item);
          }}
        />
      )}
    />
  );
}

function Tile({ video, onPress }: { video: MusicVideoRecord; onPress: () => void }) {
  const language = useLanguage();
  // Tablets leave out subjects that aren't translated.
  const subjectIn = isPhone() ? localized : exactText;
  return (
    <FixedPressable onPress={onPress} style={({ pressed }) => pressed && styles.pressed}>
      <View>
        <ReloadableImage
          source={video.cover}
          style={[styles.cover, isPhone() && styles.phoneCover]}
        />
        {video.is_new && <NewBadge size={sized(36)} />}
      </View>
      <Text look="body" numberOfLines={2} style={styles.title}>
        {localized(video, 'title', language)}
      </Text>
      <Text look="note" ink="faint" numberOfLines={1}>
        {subjectIn(video, 'subject', language)}
      </Text>
    </FixedPressable>
  );
}

/**
 * On phones 1 / 0.7 replaces 16 / 9, which makes pictures taller: at a width of 160 they are 112
 * high instead of 90. The quiet placeholder uses the same cover styles as the tiles, so a change
 * here reaches both.
 */
const styles = StyleSheet.create({
  pressed: { opacity: 0.8 },
  cover: {
    width: '100%',
    aspectRatio: 16 / 9,
    borderRadius: corners.card,
    backgroundColor: colors.mist,
  },
  phoneCover: { aspectRatio: 1 / 0.7 },
  title: { marginTop: space[8], fontWeight: '600' },
});
