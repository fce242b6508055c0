import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { given } from '@/core/kit/given';
import { ListPage } from '@/core/kit/page/ListPage';
import { Text } from '@/core/kit/Text';
import { levels, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { openRoute } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { IpCover } from '@/shared/discover/IpCover';
import { goToIpDetail } from '@/shared/discover/open';
import type { IpRecord } from '@/shared/discover/records';
import { getIpCover } from '@/shared/discover/rules';
import { loadTexts } from '@/shared/discover/texts';
import { idOf, useIps } from '@/shared/discover/useIps';
import { useIpWords } from '@/shared/discover/useIpWords';

/** The stories and the places that the music leads to, two in a row. */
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
      renderItem={({ item }) => <IpCard ip={item} />}
    />
  );
}

const open = (ip: IpRecord) =>
  goToIpDetail(ip, (id) => openRoute('IpDetail', { id, immersiveTopBar: true }));

function IpCard({ ip }: { ip: IpRecord }) {
  const { title, subtitle, label } = useIpWords(ip);
  return (
    <FixedPressable
      aria-label={label}
      onPress={() => open(ip)}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <IpCover ip={ip} source={getIpCover(ip)} signSize={sizes.sign} style={styles.cover} />
      <View style={styles.body}>
        <Text look="heading" numberOfLines={1}>
          {title}
        </Text>
        {subtitle !== '' && (
          <Text look="note" ink="soft" numberOfLines={2}>
            {subtitle}
          </Text>
        )}
      </View>
    </FixedPressable>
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
  body: {
    minHeight: sizes.body,
    justifyContent: 'center',
    gap: space[4],
    paddingHorizontal: space[16],
    paddingVertical: space[12],
  },
});
