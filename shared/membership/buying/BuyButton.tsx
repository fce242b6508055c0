import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/core/kit/Button';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { isSignedIn, refreshProfile } from '@/core/session';
import { useAppState } from '@/core/state';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import type { VipPlanRecord } from '../plans/records';
import { canBuy, offerOf } from '../plans/rules';
import { planTexts } from '../plans/texts';
import { PaySheet } from './PaySheet';
import { showLoginAlert } from './usePayForVip';

interface BuyButtonProps {
  plan: VipPlanRecord | undefined;
  upgradeDays: number;
  /** Loads the plans again, as the price may have changed since the page was opened. */
  askForPrice: () => void;
}

/**
 * Buys the chosen plan, or says why that isn't possible. Below it stands what the buyer agrees to.
 */
export function BuyButton({ plan, upgradeDays, askForPrice }: BuyButtonProps) {
  const t = useTexts(planTexts);
  const language = useLanguage();
  const profile = useAppState((state) => state.my_profile);
  const [isPaying, setPaying] = useState(false);
  const offer = plan && offerOf(plan, profile);

  const isForSale = offer !== undefined && canBuy(offer);
  const label =
    offer === 'notForSale' ? localized(plan, 'product_status_text', language) : offer && t[offer];
  const notes: Partial<Record<NonNullable<typeof offer>, string>> = {
    noDowngrade: t.isFullMember,
    upgrade: t.upgradeDays.replace('{n}', String(upgradeDays)),
  };

  function buy() {
    if (!isSignedIn()) return void showLoginAlert();
    askForPrice();
    // Brings the profile up to date. If the answer to the payment gets lost, a change since then
    // proves it.
    void refreshProfile();
    setPaying(true);
  }

  return (
    <View style={styles.group}>
      <Button
        kind={isForSale ? 'main' : 'second'}
        label={label ?? ''}
        note={offer && notes[offer]}
        isDisabled={!isForSale}
        onPress={buy}
        style={[styles.button, !isForSale && styles.closed]}
      />
      <Text look="note" ink="faint" style={styles.agree}>
        {t.agree}
        <Text role="link" ink="leaf" onPress={() => openRoute('VipUserAgreement')}>
          {t.agreement}
        </Text>
      </Text>
      <PaySheet plan={plan} isOpen={isPaying} close={() => setPaying(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: space[12] },
  button: { alignSelf: 'center', width: '100%', maxWidth: sized(400), paddingVertical: space[8] },
  // Not dimmed: the words of a closed button tell why nothing is sold.
  closed: { opacity: 1, backgroundColor: colors.mist },
  agree: { textAlign: 'center' },
});
