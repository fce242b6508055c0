import { info } from '@/core/device/info';
import { given } from '@/core/kit/given';
import { Sheet } from '@/core/kit/Sheet';
import { useTexts } from '@/core/state/language';
import { StyleRow } from '@/shared/products/page/StyleRow';
import { boxTexts } from './texts';
import type { BlindBoxModel } from './useBlindBox';

/** All albums that the buyer can choose from. */
export const AlbumSheet = ({ box }: { box: BlindBoxModel }) => (
  <Sheet
    visible={box.isChoosing}
    onClose={box.closeAlbums}
    title={useTexts(boxTexts).select}
    height={heights[info.layout]}
  >
    {box.load.record?.purchasable_items.map((album) => (
      <StyleRow
        key={album.purchasable_item_id}
        style={album}
        isChosen={album === box.album}
        onChoose={() => box.choose(album)}
      />
    ))}
  </Sheet>
);

const heights = given({ phone: '76.8%', tablet: '68%' } as const);
