/**
 * Every picture of the app by place and file, and the sheets on which it is checked. Rich pictures
 * are named .webp, all others .svg.
 */
import * as farmland from './farmland.mjs';
import * as farmlandPage from './farmlandPage.mjs';
import { furnishings } from './furnishings.mjs';
import * as furnishingsPage from './furnishingsPage.mjs';
import * as gameCovers from './gameCovers.mjs';
import * as games from './games.mjs';
import * as gamesPage from './gamesPage.mjs';
import * as chatYinyin from './chatYinyin.mjs';
import * as chatYinyinPage from './chatYinyinPage.mjs';
import { composer } from './composer.mjs';
import * as gardenMap from './gardenMap.mjs';
import * as gardenMapPage from './gardenMapPage.mjs';
import * as gardenPanels from './gardenPanels.mjs';
import * as gardenPanelsPage from './gardenPanelsPage.mjs';
import * as hangZhouRoom from './hangZhouRoom.mjs';
import * as hangZhouRoomPage from './hangZhouRoomPage.mjs';
import * as icons from './icons.mjs';
import { covers } from './covers.mjs';
import * as jingCafe from './jingCafe.mjs';
import * as jingCafePage from './jingCafePage.mjs';
import * as kennel from './kennel.mjs';
import * as kennelPage from './kennelPage.mjs';
import * as legacyMapPage from './legacyMapPage.mjs';
import * as mapIcons from './mapIcons.mjs';
import * as musicRoom from './musicRoom.mjs';
import * as musicRoomPage from './musicRoomPage.mjs';
import * as northernTown from './northernTown.mjs';
import * as northernTownPage from './northernTownPage.mjs';
import * as productAlerts from './productAlerts.mjs';
import * as productPeople from './productPeople.mjs';
import * as productRoom from './productRoom.mjs';
import * as productRoomPage from './productRoomPage.mjs';
import * as reception from './reception.mjs';
import * as shenCafe from './shenCafe.mjs';
import * as shenCafePage from './shenCafePage.mjs';
import * as myRoom from './myRoom.mjs';
import * as myRoomPage from './myRoomPage.mjs';
import * as shaoXingPeople from './shaoXingPeople.mjs';
import * as shaoXingRoom from './shaoXingRoom.mjs';
import * as shaoXingRoomPage from './shaoXingRoomPage.mjs';
import * as people from './studioPeople.mjs';
import * as temple from './temple.mjs';
import * as templeBoxes from './templeBoxes.mjs';
import * as templeBoxesPage from './templeBoxesPage.mjs';
import * as templePage from './templePage.mjs';
import * as paintings from './templePaintings.mjs';
import * as worldShop from './worldShop.mjs';
import * as worldShopPage from './worldShopPage.mjs';

export const pictures = {
  covers,
  creation: { 'composer.svg': composer },
  studio: {
    'background-music.webp': musicRoom.background,
    'quillhaven.svg': people.quillhaven,
    'marvi.svg': people.marvi,
    'orvik1.svg': people.orvikSleeps,
    'orvik2.svg': people.orvikSits,
    'orvik-chair.svg': people.orvikChair,
    'product-flag.svg': people.productFlag,
    'background-product.webp': productRoom.background,
    'belmo.svg': productPeople.belmo,
    'lirue.svg': productPeople.lirue,
    'lirue-draw.svg': productPeople.lirueDraws,
    'lirue-chair.svg': productPeople.lirueChair,
    'blindbox.svg': productPeople.blindBox,
    'vip-card.svg': productPeople.vipCard,
    'music-flag.svg': productPeople.musicFlag,
    'blindbox-real.webp': productAlerts.blindBoxReal,
    'vipcard-real.webp': productAlerts.vipCardReal,
    'background-shao-xing.webp': shaoXingRoom.background,
    'mianmian.svg': shaoXingPeople.mianMian,
    'mian-chair-hand.svg': shaoXingPeople.chairArm,
    'kobi.svg': shaoXingPeople.kobi,
    // Its receptionist and the machine are those of the café.
    'background-hang-zhou.webp': hangZhouRoom.background,
    'albums.svg': hangZhouRoom.albums,
  },
  // Its people and things are the studio's.
  handcraft: { 'background-product.webp': productRoom.handcraftBackground },
  temple: {
    'header.svg': temple.header,
    'floor.webp': temple.floorPicture,
    'frame_top.webp': temple.frameTop,
    'frame_bottom.webp': temple.frameBottom,
    'items.webp': temple.items,
    'fish.svg': temple.fish,
    'stick.svg': temple.stick,
    'bottom.svg': temple.bottom,
    'byobu_left.webp': paintings.byobuLeft,
    'byobu_right.webp': paintings.byobuRight,
    'xiang_table.webp': templeBoxes.incenseTable,
    'xiang.svg': templeBoxes.incense,
    'hands.svg': templeBoxes.hands,
    'elements_frame.svg': templeBoxes.elementsFrame,
    'edit.svg': icons.edit,
    'bookshelf.webp': templeBoxes.bookshelf,
  },
  templeBooks: Object.fromEntries(
    templeBoxes.books.map((draw, index) => [`book${index + 1}.svg`, draw]),
  ),
  games: {
    'ChineseChess2.webp': gameCovers.chessCover,
    'GomokuGame2.webp': gameCovers.gomokuCover,
    'Mahjong2.webp': gameCovers.mahjongCover,
    'chess-board.webp': games.chessBoard,
    'gomoku-board.webp': games.gomokuBoard,
    'mahjong-cloth.webp': games.mahjongCloth,
    'mahjong-cloth-corner.svg': games.clothCorner,
  },
  garden: { 'background.webp': gardenMap.background },
  kennel: {
    'background.webp': kennel.background,
    'beside.webp': kennel.beside,
    'bowl.svg': kennel.bowl,
    'ball.svg': kennel.ball,
    'bed.svg': kennel.bed,
    'yogaMat.svg': kennel.yogaMat,
    'clockBody.svg': kennel.clockBody,
    'clockHourHand.svg': kennel.clockHourHand,
    'clockMinuteHand.svg': kennel.clockMinuteHand,
    'shit.svg': kennel.shit,
    ...Object.fromEntries(
      kennel.sleepOnMat.map((draw, index) => [`sleepOnMat${index + 1}.svg`, draw]),
    ),
  },
  jingCafe: {
    'background.webp': jingCafe.background,
    'albums.svg': jingCafe.albums,
    'npc.svg': reception.npc,
    'appointment-machine.svg': reception.appointmentMachine,
  },
  shenCafe: {
    'background.webp': shenCafe.background,
    'posters.svg': shenCafe.posters,
  },
  farmland: { 'farmland-empty.webp': farmland.empty, 'farmland.webp': farmland.inBloom },
  northernTown: { 'background.webp': northernTown.background },
  gardenPanels: {
    'default_icon.svg': mapIcons.gardenIcon,
    'beijing_icon.svg': mapIcons.townIcon,
    'fishing.webp': gardenPanels.pond,
    'wishes.webp': gardenPanels.wishes,
    'float.svg': gardenPanels.floatPicture,
    'record.svg': gardenPanels.record,
    ...Object.fromEntries(
      Object.entries(gardenPanels.catches).map(([name, draw]) => [`${name}.svg`, draw]),
    ),
  },
  worldShop: {
    'background.webp': worldShop.background,
    'panelTop.webp': worldShop.panelTop,
    'panelMiddle.webp': worldShop.panelMiddle,
    'panelBottom.webp': worldShop.panelBottom,
    'divider.svg': worldShop.divider,
    'tab.svg': () => worldShop.tab(false),
    'tabSelected.svg': () => worldShop.tab(true),
    ...Object.fromEntries(
      ['chs', 'cht', 'eng'].flatMap((language) => [
        [`shop_${language}.svg`, () => worldShop.title(language)],
        [`shelf_${language}.svg`, () => worldShop.shelf(language)],
        [`mine_${language}.svg`, () => worldShop.mine(language)],
      ]),
    ),
  },
  furnishings: Object.fromEntries(
    Object.entries(furnishings).map(([name, draw]) => [`${name}.svg`, draw]),
  ),
  myRoom: {
    'background.webp': myRoom.background,
    'boy.svg': myRoom.boy,
    'girl.svg': myRoom.girl,
  },
  chatYinyin: {
    'yinyin.svg': chatYinyin.yinyin,
    'yinyin-blinks.svg': chatYinyin.blinks,
    'yinyin-face.svg': chatYinyin.face,
    'record.svg': chatYinyin.record,
  },
};

/** Where pictures stand that aren't in `assets/pictures/scenes`, such as those that the server sends. */
export const folders = {
  chatYinyin: 'assets/pictures/chat',
  covers: 'server/pictures/drawn/covers',
  furnishings: 'server/pictures/drawn/furnishings',
  games: 'assets/pictures/games',
  templeBooks: 'server/pictures/drawn/templeBooks',
};

/** Each place as its page shows it, and with the areas that react to a touch. */
export const sheets = {
  studio: {
    page: musicRoomPage.page,
    touch: musicRoomPage.areas,
    'product-page': productRoomPage.page,
    'product-otherPage': productRoomPage.otherPage,
    'product-touch': productRoomPage.areas,
    'shaoXing-page': shaoXingRoomPage.page,
    'shaoXing-touch': shaoXingRoomPage.areas,
    'hangZhou-page': hangZhouRoomPage.page,
    'hangZhou-touch': hangZhouRoomPage.areas,
  },
  handcraft: { page: productRoomPage.workshopPage, touch: productRoomPage.workshopAreas },
  temple: { page: templePage.page, touch: templePage.areas, boxes: templeBoxesPage.page },
  games: { phone: gamesPage.phone, tablet: gamesPage.tablet },
  garden: { page: gardenMapPage.page, touch: gardenMapPage.areas },
  kennel: { page: kennelPage.page, touch: kennelPage.areas },
  jingCafe: { page: jingCafePage.page, touch: jingCafePage.areas },
  shenCafe: { page: shenCafePage.page, touch: shenCafePage.areas },
  farmland: { page: farmlandPage.page, touch: farmlandPage.areas },
  northernTown: {
    page: northernTownPage.page,
    touch: northernTownPage.areas,
    'legacy-touch': legacyMapPage.page,
  },
  gardenPanels: { page: gardenPanelsPage.page },
  worldShop: { page: worldShopPage.page },
  furnishings: { page: furnishingsPage.page, touch: furnishingsPage.areas },
  myRoom: { page: myRoomPage.page, touch: myRoomPage.areas },
  chatYinyin: { page: chatYinyinPage.page },
};
