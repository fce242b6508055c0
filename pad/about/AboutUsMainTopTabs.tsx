import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { PlainText } from '@/core/kit/Text';
import { openRoute } from '@/core/navigation';
import { useRootState } from '@/core/navigation/useRootState';
import { textsFor, useLanguage } from '@/core/state/language';
import { getAboutUsNestedTabState } from './aboutUsState';
import { aboutUsPages } from './pages';

const names = Object.keys(aboutUsPages) as (keyof typeof aboutUsPages)[];

/** Switches between the pages about the company, from the middle of the top bar. */
export default function AboutUsMainTopTabs() {
  const shown = getAboutUsNestedTabState(useRootState())?.index;
  // While the page closes its tabs are gone before this switcher is.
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
            <PlainText numberOfLines={1} style={[styles.label, isShown && styles.shownLabel]}>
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
    borderRadius: 12,
    flexDirection: 'row',
    backgroundColor: 'rgba(60,60,67,0.06)',
  },
  item: {
    flex: 1,
    height: 32,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
  },
  shownItem: { backgroundColor: 'white', boxShadow: '0 1px 4px rgba(0,0,0,0.12)' },
  pressed: { opacity: 0.75 },
  label: {
    fontSize: info.os === 'ios' ? 13 : 12.5,
    fontWeight: '500',
    color: 'rgba(60,60,67,0.66)',
  },
  shownLabel: { fontWeight: '600', color: '#1c1c1e' },
});
