import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Later } from '@/core/kit/Later';
import { Page } from '@/core/kit/page/Page';
import { useTopInset } from '@/core/kit/safeArea';
import { sized } from '@/core/kit/sized';
import { space } from '@/core/kit/theme';
import { usePageExtras } from '@/core/navigation';
import { isSignedIn, refreshProfile } from '@/core/session';
import { BuyButton } from '@/shared/membership/buying/BuyButton';
import { MemberCard } from '@/shared/membership/plans/MemberCard';
import { usePlans, type PlanChooserProps } from '@/shared/membership/plans/usePlans';
import { Showcase } from './Showcase';
import { useShowcase } from './useShowcase';

/**
 * The membership's page: the listener's own membership, the plans for sale, and what they bring.
 */
export function VipPage({ Chooser }: { Chooser: ComponentType<PlanChooserProps> }) {
  const { withoutHeader } = usePageExtras<{ withoutHeader: boolean }>();
  const topInset = useTopInset();
  const { load, plans, chosen, choose, upgradeDays } = usePlans();
  const content = useShowcase();

  const refresh = async () => {
    await Promise.all([load.refresh(), content.refresh(), isSignedIn() && refreshProfile()]);
  };

  return (
    <Page
      load={{ ...load, refresh }}
      canRefresh
      style={[styles.page, withoutHeader && { marginTop: topInset + sized(10) }]}
    >
      <MemberCard />
      <Chooser plans={plans} chosen={chosen} choose={choose} />
      <BuyButton plan={chosen} upgradeDays={upgradeDays} loadPlans={load.loadNow} />
      <View style={styles.showcase}>
        <Later>
          <Showcase content={content} plan={chosen} />
        </Later>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: space[24] },
  showcase: { marginTop: space[16] },
});
