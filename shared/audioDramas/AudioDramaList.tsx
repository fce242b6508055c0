import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { ListPage } from '@/core/kit/page/ListPage';
import { colors, space } from '@/core/kit/theme';
import { FixedTouchableOpacity } from '@/core/kit/touchables';
import { openContent } from '@/shared/content/openContent';
import { NewBadge } from '@/shared/reading/NewBadge';
import { partOfBase } from './FmDial';
import { Introduction } from './Introduction';
import { useAudioDramas } from './useAudioDramas';

/** The list of all audio dramas. */
export default function AudioDramaList() {
  const dramas = useAudioDramas();
  return (
    <ListPage
      load={dramas}
      idOf={(drama) => drama.audio_drama_comp_id}
      gap={0}
      renderItem={({ item, index }) => (
        <FixedTouchableOpacity
          activeOpacity={0.6}
          onPress={() => openContent('audioDrama', item)}
          style={[styles.row, index > 0 && styles.next]}
        >
          <Introduction compilation={item} place="row" />
          {item.is_new && (
            <View style={styles.badge}>
              <NewBadge size={partOfBase(sizes.badge)} />
            </View>
          )}
        </FixedTouchableOpacity>
      )}
    />
  );
}

const sizes = given({ badge: 0.07, fromRight: 0.0225, fromTop: 0.021 });

const styles = StyleSheet.create({
  row: { paddingVertical: space[16] },
  badge: {
    position: 'absolute',
    top: partOfBase(sizes.fromTop),
    right: partOfBase(sizes.fromRight),
  },
  next: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
});
