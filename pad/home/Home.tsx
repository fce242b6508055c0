import { Page } from '@/core/kit/page/Page';
import { useTexts } from '@/core/state/language';
import { useRecommends } from '@/shared/home/useRecommends';
import { AlbumCard, ProductCard, SmartLabelCard } from './cards';
import { OurTeam } from './OurTeam';
import { Section } from './Section';
import { texts } from './texts';

/** The tablet's first page, with four rows of recommendations. */
export function Home() {
  const words = useTexts(texts);
  const { sections, loadBatch, ...load } = useRecommends();
  return (
    <Page
      load={{ ...load, record: sections }}
      width="all"
      canRefresh
      failsAsList
      showsVerticalScrollIndicator={false}
    >
      {(items) => (
        <>
          <Section
            title={words.musicPackages}
            items={items.smart_label}
            loadBatch={() => loadBatch('smart_label')}
            gap={11}
            edge={78}
            isEdgeSoft
            renderCard={(item) => <SmartLabelCard item={item} />}
          />
          <Section
            title={words.soundtracks}
            items={items.ost_album}
            loadBatch={() => loadBatch('ost_album')}
            gap={15.5}
            edge={44}
            renderCard={(item) => <AlbumCard item={item} />}
          />
          <Section
            title={words.originals}
            items={items.original_album}
            loadBatch={() => loadBatch('original_album')}
            gap={15.5}
            edge={44}
            renderCard={(item) => <AlbumCard item={item} />}
          />
          <Section
            title={words.products}
            items={items.product}
            loadBatch={() => loadBatch('product')}
            gap={15.5}
            edge={44}
            renderCard={(item) => <ProductCard item={item} />}
          />
          <OurTeam />
        </>
      )}
    </Page>
  );
}
