import { useState } from 'react';
import background from '@/assets/pictures/scenes/handcraft/background-product.webp';
import { chance } from '@/core/device/chance';
import { units, type Pieces } from '@/shared/scenes/pieces';
import { createScene } from '@/shared/scenes/scene';
import { ScenePage } from '@/shared/scenes/ScenePage';
import { useWords } from '@/shared/scenes/words';
import { lirueStands, productLines, productRoom } from './productRoom';

const pieces = {
  background: { at: [0, 0], size: units(1200, 2048), picture: background, fit: 'stretch' },
  ...productRoom,
} satisfies Pieces;

function openWorkshop() {
  const scene = createScene(pieces);
  scene.changeEach(lirueStands(chance() < 0.5));
  return scene;
}

/** The workshop that makes the shop's handmade things. */
export default function Handcraft() {
  const [scene] = useState(openWorkshop);
  useWords('studio', scene, productLines);
  return (
    <ScenePage
      scene={scene}
      title={['岚栖手工工坊', '嵐棲手工工坊', 'Corvala Handcraft Workshop']}
    />
  );
}
