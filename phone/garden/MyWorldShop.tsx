import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import background from '@/assets/pictures/scenes/worldShop/background.webp';
import divider from '@/assets/pictures/scenes/worldShop/divider.svg';
import mineChs from '@/assets/pictures/scenes/worldShop/mine_chs.svg';
import mineCht from '@/assets/pictures/scenes/worldShop/mine_cht.svg';
import mineEng from '@/assets/pictures/scenes/worldShop/mine_eng.svg';
import panelBottom from '@/assets/pictures/scenes/worldShop/panelBottom.webp';
import panelMiddle from '@/assets/pictures/scenes/worldShop/panelMiddle.webp';
import panelTop from '@/assets/pictures/scenes/worldShop/panelTop.webp';
import shelfChs from '@/assets/pictures/scenes/worldShop/shelf_chs.svg';
import shelfCht from '@/assets/pictures/scenes/worldShop/shelf_cht.svg';
import shelfEng from '@/assets/pictures/scenes/worldShop/shelf_eng.svg';
import shopChs from '@/assets/pictures/scenes/worldShop/shop_chs.svg';
import shopCht from '@/assets/pictures/scenes/worldShop/shop_cht.svg';
import shopEng from '@/assets/pictures/scenes/worldShop/shop_eng.svg';
import tab from '@/assets/pictures/scenes/worldShop/tab.svg';
import tabSelected from '@/assets/pictures/scenes/worldShop/tabSelected.svg';
import { info } from '@/core/device/info';
import { Header } from '@/core/kit/explore/Header';
import { MetaLoading } from '@/core/kit/explore/MetaLoading';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { Pulse } from '@/core/kit/Motion';
import { Pressable } from '@/core/kit/Pressable';
import { useBottomInset, useTopInset } from '@/core/kit/safeArea';
import { sized } from '@/core/kit/sized';
import { useLanguage, useTexts } from '@/core/state/language';
import { useStore } from '@/core/store';
import { createScene, AwaitContext } from '@/shared/scenes/scene';
import { useSceneWidth } from '@/shared/scenes/ScenePage';
import { ScenePicture } from '@/shared/scenes/ScenePicture';
import { ShopDetail } from './ShopDetail';
import { ShopGrid } from './ShopGrid';
import { idOfResource } from './shopRecords';
import { shopGround } from './shopGround';
import { texts } from './shopTexts';
import { useWorldShop } from './useWorldShop';

const captions = {
  CHS: { shop: shopChs, shelf: shelfChs, mine: mineChs },
  CHT: { shop: shopCht, shelf: shelfCht, mine: mineCht },
  ENG: { shop: shopEng, shelf: shelfEng, mine: mineEng },
};

/** The bar below the shop's window, in points. */
const COUNTER = 50 + (info.os === 'android' ? 60 : 48);

const tabs = ['shelf', 'mine'] as const;

/** The garden's shop, where things for one's own room are taken and put to use. */
export default function MyWorldShop() {
  const t = useTexts(texts);
  const pictures = captions[useLanguage()];
  const { height: H } = useWindowDimensions();
  const W = useSceneWidth();
  const top = useTopInset();
  const bottom = useBottomInset();
  const shop = useWorldShop();
  const [active, setActive] = useState<(typeof tabs)[number]>('shelf');
  const [selected, setSelected] = useState<number | string>();
  const [scene] = useState(() => createScene({}));
  const hasPictures = useStore(scene.isReady);

  /** The pictures are drawn for a width of 1200. */
  const unit = W / 1200;
  const middle = top + 274 * unit;
  const foot = H - bottom - COUNTER - 289 * unit;
  const across = (at: number, height: number) => ({ top: at, width: W, height });

  function changeTab(name: typeof active) {
    if (name !== active) setSelected(undefined);
    setActive(name);
    shop[name].retry();
  }

  const chosen =
    active === 'shelf'
      ? { entry: shop.shelf.items.find(({ id }) => id === selected) }
      : { resource: shop.mine.items.find((resource) => idOfResource(resource) === selected) };

  return (
    <AwaitContext value={scene.awaitPicture}>
      <View style={styles.page}>
        <View style={[styles.meadow, { top: top + 2400 * unit - 1 }]} />
        <ScenePicture source={background} style={[styles.layer, across(top, 2400 * unit)]} />
        <ScenePicture
          source={panelTop}
          resizeMode="stretch"
          style={[styles.layer, across(top, 274 * unit)]}
        />
        <ScenePicture
          source={panelMiddle}
          resizeMode="stretch"
          style={[styles.layer, across(middle - 1, foot - middle + 2)]}
        />
        <ScenePicture
          source={panelBottom}
          resizeMode="stretch"
          style={[styles.layer, across(foot, 167 * unit)]}
        />
        <View
          accessible
          role="img"
          aria-label={t.shop}
          style={[styles.title, { top: top + 0.095 * W }]}
        >
          <ScenePicture source={pictures.shop} style={{ width: 411 * unit, height: 137 * unit }} />
        </View>

        <View style={[styles.detail, { top: middle + sized(10), width: 0.89 * W }]}>
          <ShopDetail
            {...chosen}
            list={shop[active]}
            hints={active === 'shelf' ? [t.shelfFilled, t.shelfEmpty] : [t.mineFilled, t.mineEmpty]}
            onTake={(entry) => void shop.getForFree(entry)}
            onBuy={() => void shop.buy()}
            onUse={(item) => void shop.use(item)}
          />
        </View>
        <Image
          source={divider}
          resizeMode="stretch"
          style={[styles.layer, across(middle + 135, 60 * unit)]}
        />
        <Pulse
          from={{ opacity: 1 }}
          to={{ opacity: 0.4 }}
          ms={900}
          heldAt={shop[active].status === 'loading' ? null : 0}
          style={[styles.grid, { top: middle + 156, height: foot - middle - 150 }]}
        >
          {active === 'shelf' ? (
            <ShopGrid
              key="shelf"
              list={shop.shelf}
              idOf={({ id }) => id}
              selected={selected}
              onSelect={setSelected}
            />
          ) : (
            <ShopGrid
              key="mine"
              list={shop.mine}
              idOf={idOfResource}
              selected={selected}
              onSelect={setSelected}
            />
          )}
        </Pulse>

        <View role="tablist" style={[styles.tabs, { top: foot + 0.054 * W, width: 0.8 * W }]}>
          {tabs.map((name) => (
            <Pressable
              key={name}
              role="tab"
              aria-label={t[name]}
              aria-selected={name === active}
              hitSlop={6}
              onPress={() => changeTab(name)}
              style={[styles.tab, { width: 344 * unit, height: 106 * unit }]}
            >
              <Image
                source={name === active ? tabSelected : tab}
                style={[styles.part, styles.whole]}
              />
              <Image source={pictures[name]} style={[styles.part, styles.caption]} />
            </Pressable>
          ))}
        </View>

        <View style={styles.header}>
          <Header headerType={1} isOnPicture />
        </View>
        <MetaLoading
          visible={!hasPictures}
          top={top + sized(44)}
          backgroundColor={shopGround}
          color={given('#5b3c2a')}
        />
      </View>
    </AwaitContext>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: shopGround },
  meadow: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: given('#b4cc97') },
  layer: { position: 'absolute', alignSelf: 'center' },
  part: { position: 'absolute' },
  whole: { width: '100%', height: '100%' },
  title: { position: 'absolute', alignSelf: 'center' },
  detail: { position: 'absolute', alignSelf: 'center', height: sized(124) },
  grid: { position: 'absolute', alignSelf: 'center' },
  tabs: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    justifyContent: 'space-around',
  },
  tab: { alignItems: 'center', justifyContent: 'center' },
  caption: { left: '5%', top: '5%', width: '90%', height: '90%' },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
});
