import { StyleSheet, View } from 'react-native';
import { useChineseScript } from '@/core/kit/chineseScript/useChineseScript';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { switched } from '@/core/kit/marked';
import { Pressable } from '@/core/kit/Pressable';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space, TOUCH } from '@/core/kit/theme';
import { getLayout } from '@/core/state';
import { useLanguage, useTexts } from '@/core/state/language';
import { Context } from '@/shared/albums/Context';
import { openProfile } from '@/shared/profiles/openProfile';
import { Audios } from './Audios';
import { getUpdateType } from './kinds';
import { Pictures } from './Pictures';
import type { UpdateRecord } from './records';
import { formatCreationTime, likeCount } from './rules';
import { SharedContent } from './SharedContent';
import { texts } from './texts';

interface UpdateCardProps {
  update: UpdateRecord;
  isLast: boolean;
  onLike: () => void;
  /** Opens the update's message board, where there is one. */
  onDiscuss?: () => void;
}

/** One update: who posted it, its words, what it shares, and its likes. */
export function UpdateCard({ update, isLast, onLike, onDiscuss }: UpdateCardProps) {
  const t = useTexts(texts);
  const language = useLanguage();
  const { convertToHans, convertToHant } = useChineseScript();
  const { profile, text, text_eng, in_favorites: isLiked } = update;
  const openPoster = () => openProfile(profile);
  return (
    <View style={[styles.update, !isLast && styles.line]}>
      <Pressable aria-hidden focusable={false} onPress={openPoster}>
        <ReloadableImage source={profile.photo} style={styles.photo} />
      </Pressable>
      <View style={styles.column}>
        <View>
          <Text look="body">
            {ISOLATE}
            <Text role="link" ink="leaf" onPress={openPoster} style={styles.name}>
              {profile.nickname}
            </Text>
            {`${ISOLATED} ${getUpdateType(update, language, getLayout())}：`}
          </Text>
          <Text look="caption" ink="faint">
            {formatCreationTime(update.creation_time, language)}
          </Text>
        </View>
        {(text !== '' || (language === 'ENG' && text_eng !== '')) && (
          <View>
            <Context
              text_chs={convertToHans(text)}
              text_cht={convertToHant(text)}
              text_eng={text_eng || text}
              maxLength={TEXT_LENGTH}
            />
          </View>
        )}
        <SharedContent update={update} part="pictures" />
        <Pictures images={update.images.map((image) => image.image_url)} />
        <SharedContent update={update} part="packages" />
        <Audios update={update} />
        <SharedContent update={update} part="rows" />
        <View style={styles.foot}>
          {onDiscuss && (
            <Pressable role="button" onPress={onDiscuss} style={styles.action}>
              <Icon name="comment" size={sized(18)} color={colors.inkFaint} />
              <Text look="note" ink="faint">
                {t.board}
              </Text>
            </Pressable>
          )}
          <Pressable
            role="button"
            aria-label={`${t.like} ${likeCount(update.favorite_count)}`}
            {...switched(isLiked)}
            onPress={onLike}
            style={styles.action}
          >
            <Icon
              name="thumbUp"
              size={sized(18)}
              color={isLiked ? red : colors.inkFaint}
              filled={isLiked}
            />
            <Text look="note" style={{ color: isLiked ? red : colors.inkSoft }}>
              {likeCount(update.favorite_count)}
            </Text>
          </Pressable>
        </View>
      </View>
    </View>
  );
}

/**
 * Around a nickname, whose signs may run from right to left and would turn the words behind it too.
 * The first mark is for browsers, which take a line's direction from its first letter.
 */
const [ISOLATE, ISOLATED] = ['\u200e\u2068', '\u2069'];

/** Longer texts start shortened. */
const TEXT_LENGTH = getLayout() === 'phone' ? 140 : 180;
const red = given('#c93a50');
const photoSize = sized(44);

const styles = StyleSheet.create({
  update: { flexDirection: 'row', gap: space[12], paddingTop: space[24] },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  photo: {
    width: photoSize,
    height: photoSize,
    borderRadius: corners.small,
    backgroundColor: colors.mist,
  },
  column: { flex: 1, gap: space[12] },
  name: { fontWeight: '600' },
  foot: { flexDirection: 'row', justifyContent: 'flex-end', gap: space[16] },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space[4],
    minWidth: TOUCH,
    height: TOUCH,
  },
});
