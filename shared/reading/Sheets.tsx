import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useImageSize } from '@/core/kit/AutoSizeImage';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { ImageViewer } from '@/core/kit/ImageViewer';
import { openUsualSignIn } from '@/core/kit/LoginPrompt';
import { Pager } from '@/core/kit/pager';
import { Pressable } from '@/core/kit/Pressable';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { Text } from '@/core/kit/Text';
import { levels, space } from '@/core/kit/theme';
import { getLayout, useAppState } from '@/core/state';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { Dots } from './Dots';
import type { ScoreRecord } from './records';
import { ratioOf } from './proportions';
import { keptPages, pagesToEnlarge, pagesToTurn } from './scoreRules';
import { scoreTexts, withCount } from './texts';

/** Width of common paper divided by its height, for pages whose size isn't known. */
const PAPER = Math.SQRT1_2;

/** A score's pages side by side. A press opens one in full size. */
export function Sheets({ score, width }: { score: ScoreRecord; width: number }) {
  const t = useTexts(scoreTexts);
  const title = localized(score, 'title', useLanguage());
  const id = useAppState((state) => state.my_profile.id);
  const is_vip = useAppState((state) => state.my_profile.is_vip);
  const reader = { id, is_vip };
  const [current, setCurrent] = useState(0);
  const [opened, setOpened] = useState<number>();

  const { score_images: all } = score;
  const size = useImageSize(all[0]!.image_url);
  const height = width / (size ? ratioOf(size) : PAPER);
  const kept = keptPages(all, score, reader);
  const isTablet = getLayout() === 'tablet';
  const { pages, asksToSignIn } = pagesToTurn(kept, reader);
  const large = pagesToEnlarge(kept, score, reader);
  const last = pages.length + (asksToSignIn ? 1 : 0) - 1;
  const page = Math.min(current, last);

  return (
    <View style={styles.sheets}>
      <View style={[isTablet && styles.paper, { width, height }]}>
        <Pager key={String(asksToSignIn)} index={page} onIndexChange={setCurrent}>
          {[
            ...pages.map(({ image_url }, index) => (
              <Pressable
                key={index}
                role="button"
                aria-label={`${title} ${withCount(t.page, index + 1)}`}
                onPress={() => setOpened(index)}
                style={styles.page}
              >
                {/* Only pages near the open one are loaded. */}
                {Math.abs(index - page) < 3 && (
                  <ReloadableImage source={image_url} resizeMode="contain" style={styles.page} />
                )}
              </Pressable>
            )),
            ...(asksToSignIn
              ? [
                  <View key="signIn" style={[styles.page, styles.signIn]}>
                    <Text look="heading">{t.notLogin}</Text>
                    <Text look="body" ink="soft" style={styles.centred}>
                      {withCount(t.signInFor, kept.length - 1)}
                    </Text>
                    <Button kind="main" label={t.signIn} onPress={openUsualSignIn} />
                  </View>,
                ]
              : []),
          ]}
        </Pager>
      </View>
      <Dots count={kept.length} current={page} />
      <ImageViewer
        images={large.map(({ image_url }) => image_url)}
        index={opened !== undefined && opened >= large.length ? 0 : opened}
        isOnWhite
        onClose={() => setOpened(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheets: { alignItems: 'center', gap: space[8] },
  // On a tablet's wide page the sheets have a shadow; on phones they fill the width.
  paper: { ...levels.picture, overflow: 'hidden' },
  page: { flex: 1 },
  signIn: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: space[16],
    padding: space[24],
    backgroundColor: given('#f2f2f2'),
  },
  centred: { textAlign: 'center' },
});
