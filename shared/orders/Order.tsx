import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { Card } from '@/core/kit/Card';
import { formatFullDateTime } from '@/core/kit/formatters';
import { Page } from '@/core/kit/page/Page';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { useRecord } from '@/core/loading';
import { usePageParams } from '@/core/navigation';
import { exactText, useLanguage, useTexts } from '@/core/state/language';
import { useOwnContent } from '@/shared/account/useOwnContent';
import { isPaid } from '@/shared/payments/money';
import { Amounts } from './Amounts';
import { BoughtLine } from './BoughtLine';
import { readOrder, type OrderRecord } from './records';
import { orderRequest } from './requests';
import { isDelivered, orderNumber, parcelText } from './rules';
import { StatusText } from './StatusText';
import { detailTexts } from './texts';
import { useEarlyExchange } from './useEarlyExchange';

/** An order: its goods, and how far they have come. */
export default function Order() {
  const { id } = usePageParams('PurchaseRecord');
  const load = useOwnContent(useRecord({ request: orderRequest(id), read: readOrder }), false);
  const exchange = useEarlyExchange(load.retry);
  const t = useTexts(detailTexts);
  return (
    <Page load={load} style={styles.page}>
      {(order) => (
        <>
          <Part title={t.shopping}>
            {order.details.map((line) => (
              <BoughtLine
                key={line.purchase_detail_id}
                order={order}
                line={line}
                onExchange={() => exchange(line)}
              />
            ))}
            <Amounts order={order} />
          </Part>
          <Part title={t.order}>
            <Facts order={order} />
          </Part>
        </>
      )}
    </Page>
  );
}

const Part = ({ title, children }: { title: string; children: ReactNode }) => (
  <Card style={styles.card}>
    <Text look="heading" role="heading" style={styles.title}>
      {title}
    </Text>
    {children}
  </Card>
);

function Facts({ order }: { order: OrderRecord }) {
  const language = useLanguage();
  const t = useTexts(detailTexts);
  const { receiver, phone, address } = order;
  const parcel = parcelText(order, language) ?? (isPaid(order) ? t.notSent : undefined);
  return (
    <>
      <Fact label={t.number}>{orderNumber(order)}</Fact>
      <Fact label={t.time}>{formatFullDateTime(order.creation_time)}</Fact>
      {isDelivered(order) && (
        <>
          <Fact label={info.layout === 'phone' ? t.delivery : t.deliveryOnTablet}>
            {[receiver, phone, address].join('，')}
          </Fact>
          {parcel && <Fact label={t.parcel}>{parcel}</Fact>}
        </>
      )}
      <Fact label={t.status}>
        <StatusText order={order}>{exactText(order, 'status_text', language)}</StatusText>
      </Fact>
    </>
  );
}

const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.fact}>
    <Text look="body" ink="faint">
      {label}
    </Text>
    <Text look="body" selectable style={styles.value}>
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  page: { gap: space[16] },
  card: { gap: space[16] },
  title: {
    paddingBottom: space[12],
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  fact: { flexDirection: 'row', gap: space[4] },
  value: { flex: 1 },
});
