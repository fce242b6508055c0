import { expect, test } from 'vitest';
import { skinPicture, skinRecord, skins } from '.';

test.each(skins.map((skin) => [skin.productId, skin] as const))(
  'every picture that %s places can be fetched, and drawn in its shape',
  (productId, skin) => {
    const { configs } = skinRecord(skin, 'http://host');
    const places = Object.values(configs.components).flatMap((slot) =>
      'elements' in slot ? slot.elements : 'resource_id' in slot ? [slot] : [],
    );
    expect(places.length).toBeGreaterThan(20);
    for (const { resource_id, width, height } of places) {
      const file = configs.resources[resource_id]?.split('/').at(-1);
      const drawing = skinPicture(productId, file?.replace('.svg', '') ?? '');
      const [, drawnWidth, drawnHeight] = /viewBox="0 0 (\d+) (\d+)"/.exec(drawing ?? '') ?? [];
      expect(Number(drawnHeight) / Number(drawnWidth)).toBeCloseTo(height / width, 1);
    }
  },
);
