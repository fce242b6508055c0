import { StyleSheet, View } from 'react-native';
import alipay from '@/assets/pictures/services/alipay.svg';
import coin from '@/assets/pictures/services/coin.svg';
import wechat from '@/assets/pictures/services/wechat-pay.svg';
import { info } from '@/core/device/info';
import { Button } from '@/core/kit/Button';
import { Card } from '@/core/kit/Card';
import { Image } from '@/core/kit/Image';
import type { ImageSource } from '@/core/kit/images';
import { Page } from '@/core/kit/page/Page';
import { Section } from '@/core/kit/Section';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, levels, space } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { ExpressRow } from '@/shared/addresses/ExpressRow';
import { coinText } from '../money';
import { NotSold } from '../NotSold';
import { Packs } from './Packs';
import { rechargeTexts } from './texts';
import { useRecharge } from './useRecharge';

const isTablet = info.layout === 'tablet';

/** Sells coins in packs. */
export default function RechargeCoins() {
  const t = useTexts(rechargeTexts);
  const { offer, pack, choose, delivery, paying, pay } = useRecharge();
  const button = (channel: 'wechat' | 'alipay', picture: ImageSource) => (
    <Button
      label={t[channel]}
      picture={picture}
      isBusy={paying === channel}
      isDisabled={!pack}
      onPress={() => pay(channel)}
    />
  );
  return (
    <Page load={offer} canRefresh style={styles.page}>
      {({ objects, can_buy, status_text }) => (
        <>
          <Balance />
          <Packs packs={objects} chosen={pack} onChoose={choose} />
          {isTablet && <View style={styles.divider} />}
          {pack?.need_address && (
            <Section title={t.address}>
              <ExpressRow
                express={delivery.express}
                placeholder={t.addAddress}
                onPress={() => void delivery.choose()}
              />
            </Section>
          )}
          <Tips />
          {can_buy ? (
            <View style={styles.buttons}>
              {button('wechat', wechat)}
              {button('alipay', alipay)}
            </View>
          ) : (
            <NotSold reason={status_text} />
          )}
        </>
      )}
    </Page>
  );
}

/** The listener's balance. On tablets the figure stands at the card's right end. */
function Balance() {
  const t = useTexts(rechargeTexts);
  const balance = useAppState((state) => state.my_profile.coin_balance);
  return (
    <Card style={styles.balance}>
      <Image source={coin} style={styles.coin} />
      <Text look="body" ink="soft" style={isTablet && styles.wide}>
        {t.balance}
      </Text>
      <Text look="title">{coinText(balance)}</Text>
    </Card>
  );
}

function Tips() {
  const t = useTexts(rechargeTexts);
  const link = (label: string, open: () => void) => (
    <Text role="link" ink="leaf" onPress={open} style={styles.link}>
      {label}
    </Text>
  );
  return (
    <View style={[styles.tips, isTablet && styles.tipsCard]}>
      <Text look="note" role="heading" style={styles.heading}>
        {t.tips}
      </Text>
      <Text look="note" ink="soft">
        1. {t.agree}
        {link(t.agreement, () => openRoute('ZivraCoinUserAgreement'))}
      </Text>
      <Text look="note" ink="soft">
        2. {t.problem}
        {link(t.contact, () => openRoute('FullScreenCustomerService'))}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: space[24] },
  balance: { flexDirection: 'row', alignItems: 'center', gap: space[8] },
  coin: { width: sized(24), height: sized(24) },
  wide: { flex: 1 },
  tips: { gap: space[4] },
  tipsCard: { ...levels.card, padding: space[16] },
  divider: { height: StyleSheet.hairlineWidth, backgroundColor: colors.line },
  heading: { fontWeight: 'bold' },
  link: { textDecorationLine: 'underline' },
  buttons: { gap: space[12] },
});
