import { lotus } from './lotus';
import type { Skin, SkinPictures } from './skin';
import { snow } from './snow';
import { whaleSong } from './whale';

export const skins: readonly Skin[] = [snow, lotus, whaleSong];

type Resource = Exclude<keyof SkinPictures, 'cover'>;

const image = (resource_id: Resource, width: number, height: number) => ({
  resource_id,
  width,
  height,
});
const whole = image('page', 1, 2.2);
const banner = image('banner', 1, 0.62);
const garland = image('garland', 1, 0.13);

function falling() {
  return Array.from({ length: 10 }, (_, index) => {
    const size = 0.03 + (index % 3) * 0.01;
    return {
      ...image(index % 2 ? 'falling_one' : 'falling_two', size, size),
      delay: index * 900,
      duration: 11_000 + ((index * 1700) % 6000),
    };
  });
}

/** Where a skin's pictures stand. Lengths are parts of the phone's width. */
function components({ topColour }: Skin) {
  const statusBarColor = topColour;
  return {
    home_elements: {
      elements: [
        image('home_sky', 1, 2.2),
        { ...image('home_ground', 1, 1.1), bottom: -0.5 },
        { ...image('home_left', 0.165, 0.375), left: 0, top: 0 },
        { ...image('home_right', 0.15, 0.333), left: 0.84, top: 0 },
      ],
    },
    shop_elements: { elements: [{ ...image('keepsake', 0.16, 0.16), left: 0.82, bottom: 0.02 }] },
    shop_background: { ...whole, statusBarColor },
    shop_foreground: { ...garland, offsetBase: 'content' },
    shop_header: { hide_border: true },
    ip_background: { ...whole, statusBarColor },
    smartlist_background: { ...whole, bottom: -0.35, left: 0, statusBarColor },
    updates_background: { ...whole, bottom: -0.35, left: 0 },
    workhub_decoration: { ...image('keepsake', 0.2, 0.2), left: 0.02, bottom: 0.02 },
    space_background: { ...whole, statusBarColor },
    space_foreground: { ...garland, offsetBase: 'content' },
    space_header: { hide_border: true },
    space_under_rooms: { elements: [{ ...banner, bottom: 0 }] },
    space_on_rooms: { elements: [{ ...image('keepsake', 0.18, 0.18), left: 0.78, bottom: 0.04 }] },
    products_background: { ...whole, statusBarColor },
    products_foreground: { ...garland, offsetBase: 'content' },
    mypage_header: {},
    flow_layer: { elements: falling() },
  };
}

export function skinPicture(productId: string, name: string) {
  const skin = skins.find((one) => one.productId === productId);
  return skin !== undefined && Object.hasOwn(skin.pictures, name)
    ? skin.pictures[name as keyof SkinPictures]()
    : null;
}

export function skinRecord(skin: Skin, origin: string) {
  const address = (name: string) => `${origin}/media/skins/${skin.productId}/${name}.svg`;
  const resources = Object.keys(skin.pictures).filter((name) => name !== 'cover');
  return {
    app_theme_id: skin.id,
    app_theme_product_id: skin.productId,
    app_theme_name_chs: skin.name[0],
    app_theme_name_cht: skin.name[1],
    app_theme_name_eng: skin.name[2],
    cover: address('cover'),
    unlock_mode: skin.unlockMode,
    app_minimum_version: '6.0.0',
    app_maximum_version: '',
    configs: {
      components: components(skin),
      resources: Object.fromEntries(resources.map((name) => [name, address(name)])),
    },
  };
}
