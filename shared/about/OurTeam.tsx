import { StyleSheet, View } from 'react-native';
import { ListPage } from '@/core/kit/page/ListPage';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { partOfWidth } from '@/core/kit/scale';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { useList } from '@/core/loading';
import { usePageExtras } from '@/core/navigation';
import { getLayout } from '@/core/state';
import { exactText, localized, useLanguage } from '@/core/state/language';
import { openProfile } from '@/shared/profiles/openProfile';
import { readMember, type MemberRecord } from './records';

/** The group that is shown when the page names none. */
const CORE_TEAM = 3;

/** Several members may share an account. */
const idOf = ({ profile, name }: MemberRecord) => `${profile.user.username} ${name}`;

/** The people of one group, or the beings of one, with their photos and stories. */
export default function OurTeam() {
  const { identity = CORE_TEAM } = usePageExtras<{ identity: number }>();
  const members = useList({
    request: { path: ['member'], query: { identity } },
    read: readMember,
    idOf,
  });
  return (
    <ListPage
      load={members}
      idOf={idOf}
      gap={0}
      renderItem={({ item, index }) => (
        <Member member={item} isLast={index === members.items.length - 1} />
      )}
    />
  );
}

function Member({ member, isLast }: { member: MemberRecord; isLast: boolean }) {
  const language = useLanguage();
  const name = localized(member, 'name', language);
  // Phones leave a missing traditional text out, where tablets show the simplified one.
  const storyIn = getLayout() === 'phone' && language === 'CHT' ? exactText : localized;
  const { photo } = member.profile;
  return (
    <View style={[styles.row, !isLast && styles.line]}>
      <View style={styles.person}>
        <FixedPressable
          aria-label={name}
          onPress={() => openProfile(member.profile)}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <ReloadableImage source={photo} style={styles.photo} />
        </FixedPressable>
        <Text look="heading" style={styles.name}>
          {name}
        </Text>
      </View>
      <Text look="reading" ink="soft" style={styles.story}>
        {storyIn(member, 'introduction', language)}
      </Text>
    </View>
  );
}

const side = getLayout() === 'phone' ? partOfWidth(0.252) : 120;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space[16], paddingVertical: space[24] },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  person: { width: side, gap: space[8] },
  photo: { width: side, height: side, borderRadius: corners.small },
  pressed: { opacity: 0.7 },
  name: { textAlign: 'center' },
  story: { flex: 1 },
});
