/*
 * Offers a menu of services in two groups, below a card with the user's coin balance. Two of the
 * services depend on flags in the app state and appear or vanish with them; the others are always
 * there. Each press, on the card as on a service, opens a route by name. The card reads the
 * balance from the state itself, so the page around it needn't know of it.
 */
import { StyleSheet, View } from 'react-native';
import temple from '@/assets/pictures/services/temple.svg';
import theatre from '@/assets/pictures/services/theatre.svg';
import yinyin from '@/assets/pictures/services/yinyin.svg';
import game from '@/assets/pictures/discover/game.svg';
import { Card } from '@/core/kit/Card';
import { formatShortPrice } from '@/core/kit/formatters';
import { given } from '@/core/kit/given';
import { horizontalGradient } from '@/core/kit/gradient';
import { Image } from '@/core/kit/Image';
import type { ImageSource } from '@/core/kit/images';
import { Page } from '@/core/kit/page/Page';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { openRoute } from '@/core/navigation';
import { useLoadedAhead } from '@/core/navigation/loadAhead';
import { useAppState } from '@/core/state';
import { useTexts, type Texts } from '@/core/state/language';

/**
 * One table serves both the page and the coin card. An entry may leave out the English words, as
 * the culture group does.
 */
const texts = {
  coins: ['我的岚币', '我的嵐幣', 'My zivraCoin'],
  balance: ['余额：', '餘額：', 'Balance: '],
  recharge: ['前往充值 >', '前往充值 >', 'Goto Recharge >'],
  life: ['生活服务', '生活服務', 'Lifestyle Services'],
  chat: ['茵茵对话', '茵茵對話', 'Chat Yinyin'],
  temple: ['祈福算命', '祈福算命', 'Pray & Tell'],
  /** Has only Chinese names. */
  culture: ['文娱服务', '文化生活'],
  games: ['岚游厅', '嵐遊廳', 'zivraArcade'],
  theatre: ['放映厅', '動畫放映廳', 'Animation Hall'],
} satisfies Texts;

/** Services for everyday life, and the coins with which they are paid. */
export default function Services() {
  const t = useTexts(texts);
  // These flags only decide whether a service is drawn; they are read separately, so either can
  // change without the other.
  const hasChat = useAppState((state) => state.chat_yinyin_visible);
  const hasGames = useAppState((state) => state.zivra_game_visible);
  // The list is fixed, so it names the chat and the game hall even while their flags hide them.
  // Pages that are newly added to the menu have to be named here too.
  useLoadedAhead(['ChatYinyin', 'Temple', 'GameHall', 'Theatre']);
  return (
    <Page style={styles.page}>
      <CoinCard />
      <Group label={t.life}>
        {hasChat && (
          <Service icon={yinyin} title={t.chat} onPress={() => openRoute('ChatYinyin')} />
        )}
        <Service icon={temple} title={t.temple} onPress={() => openRoute('Temple')} />
      </Group>
      <Group label={t.culture}>
        {hasGames && <Service icon={game} title={t.games} onPress={() => openRoute('GameHall')} />}
        <Service icon={theatre} title={t.theatre} onPress={() => openRoute('Theatre')} />
      </Group>
    </Page>
  );
}

function CoinCard() {
  const t = useTexts(texts);
  const balance = useAppState((state) => state.my_profile.coin_balance);
  return (
    <Card onPress={() => openRoute('RechargeCoins')} style={styles.coins}>
      <Text look="heading" ink="white">
        {t.coins}
      </Text>
      <Text look="heading" ink="white">
        {t.balance}
        {formatShortPrice(balance)}
      </Text>
      <Text look="note" ink="white" style={styles.recharge}>
        {t.recharge}
      </Text>
    </Card>
  );
}

/**
 * A service that is switched off arrives as false, which React draws as nothing, so the following
 * ones move up and leave no hole.
 */
const Group = ({ label, children }: { label: string; children: React.ReactNode }) => (
  <Card style={styles.group}>
    <Text look="note" ink="faint" role="heading">
      {label}
    </Text>
    <View style={styles.services}>{children}</View>
  </Card>
);

interface ServiceProps {
  icon: ImageSource;
  title: string;
  onPress: () => void;
}

/**
 * The title stands in the button as text, which also gives the button its name for screen readers.
 */
const Service = ({ icon, title, onPress }: ServiceProps) => (
  <FixedPressable
    onPress={onPress}
    style={({ pressed }) => [styles.service, pressed && styles.pressed]}
  >
    <Image source={icon} resizeMode="contain" style={styles.icon} />
    <Text look="note" style={styles.title}>
      {title}
    </Text>
  </FixedPressable>
);

/** The card's green, dark enough for white words. */
const green = given(['#0d7231', '#23853f', '#0d7231']);

/**
 * Each service takes a quarter of the row, so four fill it and a fifth wraps. There is a gap
 * between rows but none between columns, since four quarters plus any gap would exceed 100% and
 * push the fourth down. The icon's 60% is of that quarter, so it is 15% of the row.
 */
const styles = StyleSheet.create({
  page: { gap: space[16] },
  coins: { gap: space[4], ...horizontalGradient(green, [0, 0.5, 1]) },
  recharge: { marginTop: space[8] },
  group: { gap: space[12] },
  services: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space[16] },
  service: { width: '25%', alignItems: 'center', gap: space[4] },
  pressed: { opacity: 0.6 },
  icon: { width: '60%', aspectRatio: 1 },
  title: { textAlign: 'center', color: colors.ink },
});
