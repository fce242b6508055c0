import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { chooseHeaderTitle, type HeaderTitles } from '@/core/kit/headerTitle';
import { useOwnPageShows } from '@/core/navigation/belonging';
import { usePublished } from '@/core/navigation/channel';
import type { PageNameProps } from '@/core/navigation/table';
import { textsFor, useLanguage } from '@/core/state/language';

/**
 * Names the page in the window's title, by which screen readers tell that another one shows. For
 * pages that draw no name it is the first heading too.
 */
export function PageName({ row, params }: PageNameProps) {
  const language = useLanguage();
  const isShown = useOwnPageShows();
  const drawn = usePublished<string>('name');
  const published = usePublished<HeaderTitles>('title');
  const { title: default_title } = textsFor({ title: row.title ?? ['', ''] }, language);
  const given = row.isTitledByPage ? params : {};
  const name = drawn || chooseHeaderTitle({ ...given, ...published, default_title }, language);
  useEffect(() => {
    if (isShown && name) document.title = `${name} · Corvala`;
  }, [isShown, name]);
  if (row.header || drawn || !name) return null;
  return <View role="heading" aria-label={name} style={styles.unseen} />;
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, pointerEvents: 'none' },
});
