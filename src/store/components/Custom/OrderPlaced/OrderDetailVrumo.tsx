import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { settings } from '@/device/settings';
import { formattedNumber } from '@/state/orders/amounts';
import { formatDateAndHours } from '@/state/orders/times';
import { MasterCardIcon, VisaIcon } from '@/store/components/common/Icons/pictures/payments';
import { VrumoLogo } from '@/store/components/common/Icons/storeLogos';
import { Text } from '@/store/components/common/primitives';
import theme from '@/theme';
import { colours, corners, texts } from '@/theme/looks';

import { CardItems } from '../OrderProducts/CardItems';
import type { OrderDetailProps } from './OrderDetail';
import { shippingText } from './shippingText';

/** An order of the express store. */
export function OrderDetailVrumo(props: OrderDetailProps) {
  const { data, itemsValue, discountsValue, shippingValue, valueAmount, paymentMethod } = props;
  const user = props.userOrderData?.user;
  const address = props.geoData?.addAddressForm;
  const [first] = data;
  const shipping = shippingText(shippingValue);

  return (
    <View>
      <View style={styles.section}>
        <Text style={styles.line}>Hecho el {formatDateAndHours(new Date())}</Text>
      </View>
      <Section title="Datos de contacto">
        <Lines
          of={[
            user?.firstName,
            user?.email,
            [user?.typeDocument, user?.document].filter(Boolean).join(' '),
            user?.homePhone,
          ]}
        />
      </Section>
      <Section title="Dirección">
        <Lines
          of={[address?.street, address?.city, first?.deliveryParcels?.[0]?.address?.complement]}
        />
      </Section>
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
        <Lines of={['15 minutos', shipping]} />
      </Section>
      <PaymentSection order={first} paymentMethod={paymentMethod} />
      <Section title="Resumen de costos">
        {[
          ['Envio', shipping],
          ['Subtotal', `$${formattedNumber(itemsValue)}`],
          ['Descuentos', `$${formattedNumber(discountsValue)}`],
          ['Total', `$${formattedNumber(valueAmount)}`],
        ].map(([name, amount]) => (
          <View key={name} style={styles.cost}>
            <Text style={[styles.line, name === 'Total' && styles.total]}>{name}</Text>
            <Text style={[styles.line, name === 'Total' && styles.total]}>{amount}</Text>
          </View>
        ))}
      </Section>
      <View style={styles.section}>
        <Text style={[styles.line, styles.seller]}>
          Vendido y entregado {settings.NORVANTA_TRADING_NAME}
        </Text>
      </View>
    </View>
  );
}

/** What the first order tells of its payment stands for the whole purchase. */
function PaymentSection({
  order,
  paymentMethod,
}: {
  order?: OrderDetailProps['data'][number];
  paymentMethod?: string;
}) {
  const payment = order?.paymentData?.transactions?.[0]?.payments?.[0] ?? {};
  const { group, lastDigits, installments, paymentSystemName = '' } = payment;
  const isCard = group === 'creditCard';
  const Logo = paymentSystemName.toLowerCase() === 'mastercard' ? MasterCardIcon : VisaIcon;

  let label = ' ';
  if (paymentMethod?.toLowerCase() === 'cash') label = 'Efectivo';
  else if (isCard) label = `Tarjeta de crédito${lastDigits ? ` | **** ${lastDigits}` : ''}`;
  else if (group === 'PSE') label = 'PSE';

  return (
    <Section title="Medio de pago" aside={isCard && <Logo width={50} height={47} />}>
      <Lines
        of={[
          label,
          installments && group !== 'PSE' && `${String(installments).padStart(2, '0')} Cuotas`,
        ]}
      />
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

/** A line for each text that there is. */
const Lines = ({ of: lines }: { of: (string | false | 0 | null | undefined)[] }) =>
  lines.map((text, index) =>
    text ? (
      <Text key={index} style={styles.line}>
        {text}
      </Text>
    ) : null,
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
