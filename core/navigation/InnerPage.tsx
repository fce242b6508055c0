import { useRoute } from '@react-navigation/native';
import { use } from 'react';
import { textsFor, useLanguage } from '@/core/state/language';
import { PageContent } from './PageContent';
import { RowContext } from './row';

/** The pages that this page holds as tabs, with their titles in the language that is shown. */
export function useInnerPages() {
  const { pages = {}, firstPage } = use(RowContext);
  const language = useLanguage();
  return {
    firstPage,
    pages: Object.entries(pages).map(([name, { title = [name, name] as const }]) => ({
      name,
      title: textsFor({ title }, language).title,
    })),
  };
}

/** A tab of a page. One component serves all of them, as each finds its own row. */
export function InnerPage() {
  const { name } = useRoute();
  const row = use(RowContext).pages?.[name] ?? {};
  return (
    <RowContext value={row}>
      <PageContent row={row} />
    </RowContext>
  );
}
