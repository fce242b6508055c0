import { StyleSheet } from 'react-native';
import { given } from '@/core/kit/given';
import { ListPage } from '@/core/kit/page/ListPage';
import { Quiet } from '@/core/kit/page/Quiet';
import { levels, space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { IpCard } from '@/shared/discover/IpCard';
import { openIp } from '@/shared/discover/open';
import { getIpCover } from '@/shared/discover/rules';
import { loadTexts } from '@/shared/discover/texts';
import { idOf, useIps } from '@/shared/discover/useIps';

/** All stories and places, two in a row. */
export default function Discover() {
  const ips = useIps();
  const words = useTexts(loadTexts.tablet);
  return (
    <ListPage
      load={ips}
      idOf={idOf}
      words={words}
      quiet={<Quiet style={styles.card} picture={styles.cover} words={styles.words} />}
      gap={16}
      cardWidth={0.4}
      renderItem={({ item }) => (
        <IpCard
          ip={item}
          source={getIpCover(item)}
          signSize={sizes.sign}
          subtitleLines={2}
          onPress={() => openIp(item)}
          styles={styles}
        />
      )}
    />
  );
}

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
