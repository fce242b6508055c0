import { usePageParams } from '@/core/navigation';
import { SpokenLanguage } from '@/core/state/language';
import { ArticleMenuComponent } from '@/pad/sharing/contentMenus';
import { DetailPage } from '@/pad/shell/DetailPage';
import { ArticleContent } from '@/shared/reading/ArticleContent';
import { useArticle } from '@/shared/reading/useArticle';

/** Tablets show articles in simplified Chinese, whatever language is chosen. */
export default function Article() {
  const { id } = usePageParams('Article');
  const { load, board } = useArticle(id);
  return (
    <>
      <SpokenLanguage value="CHS">
        <DetailPage>
          <ArticleContent load={load} board={board} />
        </DetailPage>
      </SpokenLanguage>
      <ArticleMenuComponent article={load.record} />
    </>
  );
}
