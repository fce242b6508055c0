import { StyleSheet, View } from 'react-native';
import melody from '@/assets/pictures/melody.svg';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { LinkCard } from '@/core/kit/LinkCard';
import { showAlert } from '@/core/kit/overlay';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { Section } from '@/core/kit/Section';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { openRoute } from '@/core/navigation';
import { getLayout } from '@/core/state';
import { exactText, localized, useLanguage, useTexts } from '@/core/state/language';
import { albumTitle } from '@/shared/albums/albumTitle';
import { openContent } from '@/shared/content/openContent';
import { MessageBoard } from '@/shared/messages/MessageBoard';
import { EpisodeTiles } from '@/shared/shortVideos/EpisodeTiles';
import { Chairs, Projector, SeatHint } from './Hall';
import type { AnimationRecord } from './records';
import { Screen } from './Screen';
import { texts } from './texts';
import type { AnimationModel } from './useAnimation';

interface AnimationContentProps {
  animation: AnimationRecord;
  model: AnimationModel;
  /** Width of the hall, which may be wider than the text below it. */
  width: number;
  onUnlock: () => void;
}

/** A small cinema, and below it all there is to know about what it shows. */
export function AnimationContent({ animation, model, width, onUnlock }: AnimationContentProps) {
  const t = useTexts(texts);
  const language = useLanguage();
  const { parts, part, play, toggle, video, isOpen, hall, board } = model;
  const { ost } = animation;
  return (
    <>
      <View style={[styles.hall, { width }]}>
        <Screen {...model} unlockMode={animation.unlock_mode} onUnlock={onUnlock} />
        <Chairs width={width} viewers={hall.viewers} onMoveTo={hall.sitDown} />
        <SeatHint />
        <Projector
          width={width}
          isLit={isOpen}
          isRunning={video.isPlaying && video.isLoaded}
          onPress={toggle}
        />
      </View>

      {parts.length > 0 && (
        <Section title={t.parts}>
          <EpisodeTiles
            labels={parts.map(
              (one, place) => localized(one, 'part_name', language) || String(place + 1),
            )}
            index={part}
            onChoose={play}
          />
        </Section>
      )}
      <Section title={t.introduction}>
        <Text look="reading">{localized(animation, 'introduction', language)}</Text>
      </Section>
      {ost && (
        <Section title={exactText(animation, 'custom_album_label', language) || t.soundtrack}>
          <LinkCard
            picture={ost.album_image_url}
            title={albumTitle(ost, language)}
            onPress={() => openContent('album', ost)}
          />
        </Section>
      )}
      {animation.staff.map((group, index) => (
        <Section key={index} title={localized(group, 'group_name', language)}>
          <View style={styles.people}>
            {group.staff_profiles.map((credit, place) => (
              <Credit key={place} credit={credit} />
            ))}
          </View>
        </Section>
      ))}
      {animation.admire_enabled && (
        <View style={styles.admire}>
          <Button
            icon="heart"
            label={t.admire}
            onPress={() => void showAlert({ message: t.admireLater })}
          />
          <Text look="note" ink="faint" style={styles.centred}>
            {exactText(animation, 'admire_tip_text', language) || t.admireTip}
          </Text>
        </View>
      )}
      <Image source={melody} style={styles.melody} />
      <MessageBoard board={board} />
    </>
  );
}

type StaffCredit = AnimationRecord['staff'][number]['staff_profiles'][number];

function Credit({ credit }: { credit: StaffCredit }) {
  const language = useLanguage();
  const { profile, show_avatar } = credit;
  const username = profile?.username ?? '';
  const role = credit.identity && localized(credit, 'identity', language);
  const words = (
    <>
      {show_avatar && <ReloadableImage source={profile?.photo} style={styles.photo} />}
      <Text look="note" numberOfLines={2} style={styles.centred}>
        {localized(credit, 'display_name', language)}
      </Text>
      {role !== '' && (
        <Text look="caption" ink="faint" numberOfLines={1} style={styles.centred}>
          {role}
        </Text>
      )}
    </>
  );
  if (username === '') return <View style={[styles.person, styles.guest]}>{words}</View>;
  return (
    <FixedPressable
      onPress={() => openRoute('Profile', { username })}
      style={({ pressed }) => [styles.person, pressed && styles.pressed]}
    >
      {words}
    </FixedPressable>
  );
}

const sizes = given({ person: 76, photo: 48, melody: [180, 90] });

/** Space on each side of a person's photo within its column. */
const BESIDE = sized((sizes.person - sizes.photo) / 2);

const styles = StyleSheet.create({
  hall: {
    alignSelf: 'center',
    gap: space[24],
    paddingBottom: space[16],
    overflow: 'hidden',
    borderRadius: getLayout() === 'tablet' ? corners.card : 0,
    backgroundColor: colors.night,
  },
  // Moved to the left, so that the first photo starts below the heading's first letter.
  people: { flexDirection: 'row', flexWrap: 'wrap', gap: space[12], marginHorizontal: -BESIDE },
  person: { width: sized(sizes.person), alignItems: 'center', gap: space[4] },
  guest: { width: 'auto', paddingHorizontal: BESIDE },
  photo: {
    width: sized(sizes.photo),
    height: sized(sizes.photo),
    borderRadius: sized(sizes.photo) / 2,
  },
  admire: { alignItems: 'center', gap: space[8] },
  centred: { textAlign: 'center' },
  melody: {
    alignSelf: 'center',
    width: sized(sizes.melody[0]!),
    height: sized(sizes.melody[1]!),
  },
  pressed: { opacity: 0.7 },
});
