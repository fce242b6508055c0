import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useChineseScript } from '@/core/kit/chineseScript/useChineseScript';
import { Row, Rows } from '@/core/kit/Rows';
import { Section } from '@/core/kit/Section';
import { space } from '@/core/kit/theme';
import { useList } from '@/core/loading';
import type { Reader } from '@/core/loading/read';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { openContent } from '@/shared/content/openContent';
import {
  idOfJoined,
  readArticleTitle,
  readJoinedTheme,
  readTheme,
} from '@/shared/profiles/records';
import { profileTexts } from '@/shared/profiles/texts';

/** Loads all pages of a list, one after the other. */
function useAll<Item extends object>(
  resource: string,
  username: string | undefined,
  read: Reader<Item>,
  idOf: (item: Item) => number | string,
) {
  const query = { limit: 100, username };
  const list = useList({
    request: username === undefined ? undefined : { path: [resource], query, isAnonymous: true },
    read,
    idOf,
  });
  const { items, more, loadMore } = list;
  const goOn = useEffectEvent(loadMore);
  useEffect(() => {
    if (more === 'waiting') goOn();
  }, [more, items]);
  return list;
}

/** What a user has written, joined and asked for on the platform; nothing without a username. */
export function useWorks(username: string | undefined) {
  const articles = useAll('article', username, readArticleTitle, (one) => one.article_id);
  const joined = useAll('application', username, readJoinedTheme, idOfJoined);
  const themes = useAll('theme_approved_preview', username, readTheme, (one) => one.theme_id);
  return {
    articles: articles.items,
    joined: joined.items,
    themes: themes.items,
    async refresh() {
      if (username === undefined) return;
      await Promise.all([articles, joined, themes].map((list) => list.refresh()));
    },
  };
}

interface TitlesProps {
  heading: string;
  titles: readonly { id: number; title: string; open: () => void }[];
}

const Titles = ({ heading, titles }: TitlesProps) =>
  titles.length > 0 && (
    <Section title={heading}>
      <Rows>
        {titles.map(({ id, title, open }, index) => (
          <Row
            key={`${index} ${id}`}
            label={`${index + 1}. ${title}`}
            labelLines={1}
            onPress={open}
          />
        ))}
      </Rows>
    </Section>
  );

export function Works({ articles, joined, themes }: ReturnType<typeof useWorks>) {
  const t = useTexts(profileTexts);
  const language = useLanguage();
  const { adjustTextWithLang } = useChineseScript();
  const convert = (text: string) => adjustTextWithLang(text, language);

  return (
    <View style={styles.works}>
      <Titles
        heading={t.articles}
        titles={articles.map((one) => ({
          id: one.article_id,
          title: localized(one, 'title', language),
          open: () => openContent('article', one),
        }))}
      />
      <Titles
        heading={t.projects}
        titles={joined
          .filter(({ theme }) => theme.theme_status === 'approved')
          .map(({ theme, proposal }) => ({
            id: theme.theme_id,
            title: `${localized(proposal, 'proposal_type_text', language)}｜${convert(theme.title)}`,
            open: () => openContent('theme', theme),
          }))}
      />
      <Titles
        heading={t.themes}
        titles={themes.map((one) => ({
          id: one.theme_id,
          title: convert(one.title),
          open: () => openContent('theme', one),
        }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  works: { alignSelf: 'stretch', gap: space[40], marginTop: space[24] },
});
