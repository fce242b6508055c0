import { drawnUrl } from '../media';
import furnishings from './furnishings.json';

/** Things for a room of one's own, with their texts, prices and places in that room. */
export { furnishings };

export type Furnishing = (typeof furnishings)[number];

/** A thing as shop and shelf show it. Whoever puts it to use sends its `configs` back as they are. */
export function furnishingRecord(furnishing: Furnishing, origin: string) {
  const { space_key, picture, configs, name, name_cht, name_eng } = furnishing;
  const { description, description_cht, description_eng } = furnishing;
  const url = drawnUrl(origin, `furnishings/${picture}`);
  return {
    space_key,
    configs: { ...configs, url },
    cover_in_shop: url,
    ...{ name, name_cht, name_eng },
    ...{ description, description_cht, description_eng },
    can_use_in: 'my_room',
    can_use_in_text: '我的小屋',
    can_use_in_text_cht: '我的小屋',
    can_use_in_text_eng: 'My Room',
    minimum_version: '',
  };
}
