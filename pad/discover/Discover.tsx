import { StyleSheet, useWindowDimensions } from 'react-native';
import { given } from '@/core/kit/given';
import { ListPage } from '@/core/kit/page/ListPage';
import { levels, space } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { IpCard } from '@/shared/discover/IpCard';
import { goToIpDetail } from '@/shared/discover/open';
import type { IpRecord } from '@/shared/discover/records';
import { getIpCover } from '@/shared/discover/rules';
import { loadTexts } from '@/shared/discover/texts';
import { idOf, useIps } from '@/shared/discover/useIps';

/** All stories and places, two in a row. */
export default function Discover() {
  const ips = useIps();
  const words = useTexts(loadTexts.tablet);
  const { width } = useWindowDimensions();
  return (
    <ListPage
      load={ips}
      idOf={idOf}
      words={words}
      gap={16}
      cardWidth={width * 0.4}
      renderItem={({ item }) => (
        <IpCard
          ip={item}
          source={getIpCover(item)}
          signSize={sizes.sign}
          subtitleLines={2}
          onPress={() => open(item)}
          styles={styles}
        />
      )}
    />
  );
}

const open = (ip: IpRecord) =>
  goToIpDetail(ip, (id) => openRoute('IpDetail', { id, immersiveTopBar: true }));

const sizes = given({ sign: 140, body: 80, ratio: 1 / 0.62, corner: 16 });

const styles = StyleSheet.create({
  card: {
    ...levels.card,
    borderRadius: sizes.corner,
    boxShadow: levels.picture.boxShadow,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.8 },
  cover: { width: '100%', aspectRatio: sizes.ratio },
  words: {
    minHeight: sizes.body,
    justifyContent: 'center',
    gap: space[4],
    paddingHorizontal: space[16],
    paddingVertical: space[12],
  },
});
