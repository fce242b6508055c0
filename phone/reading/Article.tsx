import { Page } from '@/core/kit/page/Page';
import { openRoute, usePageParams } from '@/core/navigation';
import { ArticleContent } from '@/shared/reading/ArticleContent';
import { useArticle } from '@/shared/reading/useArticle';

export default function Article() {
  const { id } = usePageParams('Article');
  const { load, board } = useArticle(id);
  return (
    <Page load={load}>
      {(article) => (
        <ArticleContent
          article={article}
          board={board}
          openAlbum={({ album_id }) => openRoute('Album', { id: album_id })}
        />
      )}
    </Page>
  );
}
