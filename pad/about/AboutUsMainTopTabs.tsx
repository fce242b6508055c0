import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/core/kit/Pressable';
import { PlainText } from '@/core/kit/Text';
import { colors, corners, levels } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { useRootState } from '@/core/navigation/useRootState';
import { textsFor, useLanguage } from '@/core/state/language';
import { getAboutUsNestedTabState } from './aboutUsState';
import { aboutUsPages } from './pages';

const names = Object.keys(aboutUsPages) as (keyof typeof aboutUsPages)[];

/** Switches between the pages about the company, from the middle of the top bar. */
export default function AboutUsMainTopTabs() {
  const shown = getAboutUsNestedTabState(useRootState())?.index;
  // Keeps the last tab, as the page's tabs are gone before this switcher while the page closes.
  const [last, setLast] = useState(0);
  if (shown !== undefined && shown !== last) setLast(shown);
  const language = useLanguage();
  return (
    <View role="tablist" style={styles.track}>
      {names.map((name, index) => {
        const isShown = index === (shown ?? last);
        return (
          <Pressable
            key={name}
            role="tab"
            aria-selected={isShown}
            onPress={() => openRoute('AboutUs', { screen: name })}
            style={({ pressed }) => [
              styles.item,
              isShown && styles.shownItem,
              pressed && styles.pressed,
            ]}
          >
            <PlainText
              look="note"
              ink={isShown ? 'ink' : 'soft'}
              numberOfLines={1}
              style={isShown && styles.shown}
            >
              {textsFor({ title: aboutUsPages[name].title }, language).title}
            </PlainText>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    height: 36,
    marginHorizontal: 4,
    padding: 2,
    borderRadius: corners.card,
    flexDirection: 'row',
    backgroundColor: colors.mist,
  },
  item: {
    flex: 1,
    height: 32,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
  },
  shownItem: levels.card,
  pressed: { opacity: 0.75 },
  shown: { fontWeight: '600' },
});
