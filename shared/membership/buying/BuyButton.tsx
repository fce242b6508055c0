import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAct } from '@/core/acting';
import { now } from '@/core/device/clock';
import { Button } from '@/core/kit/Button';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { isSignedIn, refreshProfile } from '@/core/session';
import { getState, useAppState } from '@/core/state';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { NotSold } from '@/shared/payments/NotSold';
import type { VipPlanRecord } from '../plans/records';
import { canBuy, offerOf, rightsOf } from '../plans/rules';
import { planTexts } from '../plans/texts';
import { idOf } from '../plans/usePlans';
import { PaySheet } from './PaySheet';
import { say, showLoginAlert, words } from './words';

interface BuyButtonProps {
  plan: VipPlanRecord | undefined;
  upgradeDays: number;
  /** Loads the plans anew; undefined when that fails. */
  loadPlans: () => Promise<VipPlanRecord[] | undefined>;
}

/**
 * Buys the chosen plan, or says why that isn't possible. Below it stands what the buyer agrees to.
 */
export function BuyButton({ plan, upgradeDays, loadPlans }: BuyButtonProps) {
  const t = useTexts(planTexts);
  const language = useLanguage();
  const profile = useAppState((state) => state.my_profile);
  const asking = useAct();
  /** The plan that is being paid, with its price of that moment. */
  const [paid, setPaid] = useState<{ plan: VipPlanRecord; asked: number }>();
  const [isPaying, setPaying] = useState(false);
  const offer = plan && offerOf(plan, profile);
  /** Another plan may be chosen while prices are asked for. */
  const chosen = useRef(plan);
  useEffect(() => {
    chosen.current = plan;
  }, [plan]);

  /** Opens the sheet only with what holds now: the price that it shows is the one that is taken. */
  async function buy() {
    setPaying(false);
    if (!isSignedIn()) return showLoginAlert();
    const loaded = await asking.run(() => Promise.all([loadPlans(), refreshProfile()]), {
      changesUser: true,
    });
    if (!loaded) return undefined;
    // Loading the profile may have shown that the session has ended.
    if (!isSignedIn()) return showLoginAlert();
    const [plans, isProfileNew] = loaded;
    if (!plans || !isProfileNew) return say(words().networkError);
    // When a membership has begun elsewhere the mark moves by itself, and what was pressed counts.
    const isMoved = rightsOf(getState().my_profile) !== rightsOf(profile);
    const wanted = isMoved ? plan : chosen.current;
    const latest = wanted && plans.find((one) => idOf(one) === idOf(wanted));
    if (!latest) return say(words().noSuchItem);
    if (!canBuy(offerOf(latest, getState().my_profile))) return say(words().notForSale);
    setPaid({ plan: latest, asked: now() });
    return setPaying(true);
  }

  return (
    <View style={styles.group}>
      {offer && canBuy(offer) ? (
        <Button
          kind="main"
          label={t[offer]}
          note={offer === 'upgrade' ? t.upgradeDays.replace('{n}', String(upgradeDays)) : undefined}
          isBusy={asking.isBusy}
          onPress={() => void buy()}
          style={styles.button}
        />
      ) : (
        <NotSold
          reason={
            offer === 'noDowngrade'
              ? `${t.noDowngrade}\n${t.isFullMember}`
              : localized(plan, 'product_status_text', language)
          }
          style={styles.button}
        />
      )}
      <Text look="note" ink="faint" style={styles.agree}>
        {t.agree}
        <Text role="link" ink="leaf" onPress={() => openRoute('VipUserAgreement')}>
          {t.agreement}
        </Text>
      </Text>
      <PaySheet
        {...paid}
        isOpen={isPaying}
        close={() => setPaying(false)}
        askAgain={() => void buy()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: space[12] },
  button: { alignSelf: 'center', width: '100%', maxWidth: sized(400), paddingVertical: space[8] },
  agree: { textAlign: 'center' },
});
