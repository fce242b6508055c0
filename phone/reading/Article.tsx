import { Page } from '@/core/kit/page/Page';
import { usePageParams } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { ArticleContent } from '@/shared/reading/ArticleContent';
import { articleTexts } from '@/shared/reading/texts';
import { useArticle } from '@/shared/reading/useArticle';

export default function Article() {
  const { id } = usePageParams('Article');
  const { load, board } = useArticle(id);
  const { failed } = useTexts(articleTexts);
  return (
    <Page load={load} words={{ failed }}>
      {(article) => <ArticleContent article={article} board={board} />}
    </Page>
  );
}
