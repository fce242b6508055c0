import { usePageParams } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { ArticleContent } from '@/shared/reading/ArticleContent';
import { articleTexts } from '@/shared/reading/texts';
import { useArticle } from '@/shared/reading/useArticle';

export default function Article() {
  const { id } = usePageParams('Article');
  const { failed } = useTexts(articleTexts);
  return <ArticleContent {...useArticle(id)} words={{ failed }} />;
}
