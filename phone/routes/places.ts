import { given } from '@/core/kit/given';
import { headers } from '../headers';
import { reachedFromGarden, type PhonePages } from './stacks';
import { shopGround } from '@/phone/garden/shopGround';
import { gardenGround } from '@/shared/garden/ground';

/** Scenes that one can walk through: the garden, rooms and workshops. */
export const places = {
  MyWorld: {
    in: ['DiscoverTab'],
    presentation: 'exploreApp',
    title: ['我的家园', '我的家園', 'My garden'],
    ground: gardenGround,
    screen: () => import('@/shared/garden/MyWorld'),
  },
  MyWorldLegacy: {
    in: ['DiscoverTab'],
    title: ['我的家园', '我的家園', 'My garden'],
    ground: gardenGround,
    screen: () => import('@/phone/garden/MyWorldLegacy'),
  },
  MyWorldShop: {
    in: ['DiscoverTab'],
    params: { fromGarden: 'flag?' },
    ...reachedFromGarden,
    title: ['家园商店', '家園商店', 'Garden Shop'],
    ground: shopGround,
    screen: () => import('@/phone/garden/MyWorldShop'),
  },
  MyRoom: {
    in: ['DiscoverTab'],
    params: { fromGarden: 'flag?' },
    ...reachedFromGarden,
    title: ['我的小屋', '我的小屋', 'My Room'],
    ground: given('#8f8173'),
    screen: () => import('@/phone/scenes/MyRoom'),
  },
  MyPet: {
    in: ['DiscoverTab'],
    params: { fromGarden: 'flag?' },
    ...reachedFromGarden,
    title: ['我的宠物', '我的寵物', 'My Pet'],
    ground: given('#fefdf5'),
    screen: () => import('@/phone/scenes/MyPet'),
  },
  DogHome: {
    in: ['DiscoverTab'],
    presentation: 'modal',
    title: ['狗窝', '狗窩', 'Kennel'],
    ground: given('#fefdf5'),
    screen: () => import('@/shared/scenes/kennel/Kennel'),
  },
  Studio: {
    in: ['HomeTab', 'DiscoverTab'],
    presentation: 'modal',
    title: ['工作室', '工作室', 'Studio'],
    ground: given('#e6dfc9'),
    screen: () => import('@/phone/scenes/studio/Studio'),
  },
  Appointment: {
    in: ['DiscoverTab', 'HomeTab'],
    header: headers.plain,
    title: ['预约', '預約', 'Appointment'],
    screen: () => import('@/phone/scenes/Appointment'),
  },
  Handcraft: {
    in: ['HomeTab', 'WorkTab', 'ShopTab', 'MyPageTab'],
    presentation: 'modal',
    title: ['手工坊', '手工坊', 'Handcraft'],
    ground: given('#f7f6f3'),
    screen: () => import('@/phone/scenes/Handcraft'),
  },
  JingCafe: {
    in: ['DiscoverTab'],
    presentation: 'modal',
    title: ['栖息站', '棲息站', 'Habitat Station'],
    ground: given('#f9f5f3'),
    screen: () => import('@/phone/scenes/JingCafe'),
  },
  ShenCafe: {
    in: ['DiscoverTab'],
    presentation: 'modal',
    title: ['我的小屋', '我的小屋', 'My Room'],
    ground: given('#8f8173'),
    screen: () => import('@/phone/scenes/ShenCafe'),
  },
} satisfies PhonePages;
