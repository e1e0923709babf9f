import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';

import { settings } from '@/device/settings';
import { formattedNumber } from '@/state/orders/amounts';
import { installmentsText, paymentName } from '@/state/orders/payment';
import { formatDateAndHours, readTime } from '@/state/orders/times';
import { isSaid, saidOnly } from '@/state/session/normalizeUser';
import { VrumoLogo } from '@/store/components/common/Icons/storeLogos';
import { Text } from '@/store/components/common/primitives';
import theme from '@/theme';
import { colours, corners, texts } from '@/theme/looks';

import { CardItems } from '../OrderProducts/CardItems';
import { CardLogo } from './CardLogo';
import { Lines } from './Lines';
import type { OrderDetailProps } from './OrderDetail';
import { knowsCosts, shippingText } from './costs';
import { deliveriesOf, withoutRepeats } from './delivery';

/** An order of the express store. */
export function OrderDetailVrumo(props: OrderDetailProps) {
  const { data, index, itemsValue, discountsValue, shippingValue, valueAmount } = props;
  const user = props.userOrderData?.user;
  const places = withoutRepeats(
    deliveriesOf(props).map(({ purpose, address: { street, city, complement } }) => [
      purpose === 'entrega' ? 'Dirección' : 'Dirección de recogida',
      street,
      city,
      complement,
    ]),
  );
  const placed = readTime(data[index]?.creationDate) ?? new Date();
  const shipping = knowsCosts(props) && shippingText(shippingValue);

  return (
    <View>
      <View style={styles.section}>
        <Text style={styles.line}>Hecho el {formatDateAndHours(placed)}</Text>
      </View>
      <Section title="Datos de contacto">
        <Lines
          style={styles.line}
          of={[
            user?.firstName,
            user?.email,
            isSaid(user?.document) && [user.typeDocument, user.document].filter(Boolean).join(' '),
            saidOnly(user?.homePhone),
          ]}
        />
      </Section>
      {places.map(([title, ...lines], place) => (
        <Section key={place} title={title!}>
          <Lines style={styles.line} of={lines} />
        </Section>
      ))}
      <Section
        title="Entrega"
        aside={
          <View style={styles.goods}>
            <View style={styles.badge}>
              <VrumoLogo width={50} height={17} />
            </View>
            <CardItems data={data} />
          </View>
        }
      >
        <Lines style={styles.line} of={['15 minutos', shipping]} />
      </Section>
      <PaymentSection {...props} />
      <Section title="Resumen de costos">
        {shipping && (
          <>
            <Cost name="Envio" amount={shipping} />
            <Cost name="Subtotal" amount={`$${formattedNumber(itemsValue)}`} />
            <Cost name="Descuentos" amount={`$${formattedNumber(discountsValue)}`} />
          </>
        )}
        <Cost name="Total" amount={`$${formattedNumber(valueAmount)}`} style={styles.total} />
      </Section>
      <View style={styles.section}>
        <Text style={[styles.line, styles.seller]}>
          Vendido y entregado {settings.NORVANTA_TRADING_NAME}
        </Text>
      </View>
    </View>
  );
}

interface CostProps {
  name: string;
  amount: string;
  style?: TextStyle;
}

const Cost = ({ name, amount, style }: CostProps) => (
  <View style={styles.cost}>
    <Text style={[styles.line, style]}>{name}</Text>
    <Text style={[styles.line, style]}>{amount}</Text>
  </View>
);

/** Shows the first order's payment, which stands for the whole purchase. */
function PaymentSection({ data, paymentMethod }: OrderDetailProps) {
  const payment = data[0]?.paymentData?.transactions?.[0]?.payments?.[0] ?? {};
  const { group, lastDigits, installments, paymentSystemName } = payment;
  const isCard = group === 'creditCard';

  const isCash = paymentMethod?.toLowerCase() === 'cash';
  // PSE and cash payments have one instalment on the platform too, which isn't shown.
  const hasInstallments = group !== 'PSE' && !isCash;

  let label = paymentName(paymentMethod) || ' ';
  if (isCash) label = 'Efectivo';
  else if (isCard) label = `Tarjeta de crédito${lastDigits ? ` | **** ${lastDigits}` : ''}`;
  else if (group === 'PSE') label = 'PSE';

  return (
    <Section
      title="Medio de pago"
      aside={isCard && <CardLogo paymentSystemName={paymentSystemName} />}
    >
      <Lines style={styles.line} of={[label, hasInstallments && installmentsText(installments)]} />
    </Section>
  );
}

interface SectionProps {
  title: string;
  /** Stands on the right. */
  aside?: ReactNode;
  children: ReactNode;
}

const Section = ({ title, aside, children }: SectionProps) => (
  <View style={[styles.section, styles.parted]}>
    <View style={styles.content}>
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      {children}
    </View>
    {aside}
  </View>
);

const { extraBold, medium } = theme.fonts.primary;

const styles = StyleSheet.create({
  section: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
  parted: { borderTopWidth: 1, borderColor: colours.line },
  content: { flex: 1, gap: 4 },
  title: { ...texts.sectionTitle, fontFamily: extraBold, marginBottom: 4 },
  line: { ...texts.body, fontFamily: medium, lineHeight: 20 },
  goods: { alignItems: 'flex-end', gap: 8 },
  badge: { padding: 6, borderRadius: corners.card, backgroundColor: colours.choice },
  cost: { flexDirection: 'row', justifyContent: 'space-between' },
  total: { fontFamily: texts.sectionTitle.fontFamily },
  seller: { flex: 1, textAlign: 'center' },
});
