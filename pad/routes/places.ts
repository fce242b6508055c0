/*
 * Describes two scenes of the Discover section. Both go without a header and set a ground of their
 * own, but `MyWorld` hides the top bar above it, while `DogHome` declares `hasOwnTop`.
 */
import { given } from '@/core/kit/given';
import { gardenGround } from '@/shared/garden/ground';
import type { PadPages } from './stacks';

/** Scenes that one can walk through. */
export const places = {
  MyWorld: {
    in: ['Discover'],
    topBar: 'hiddenAbove',
    header: undefined,
    presentation: 'exploreApp',
    title: ['我的家园', '我的家園'],
    ground: gardenGround,
    screen: () => import('@/shared/garden/MyWorld'),
  },
  DogHome: {
    in: ['Discover'],
    header: undefined,
    hasOwnTop: true,
    title: ['狗窝', '狗窩'],
    ground: given('rgb(254, 253, 245)'),
    screen: () => import('@/shared/scenes/kennel/Kennel'),
  },
} satisfies PadPages;
