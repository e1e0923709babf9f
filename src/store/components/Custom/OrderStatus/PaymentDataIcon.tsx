import {
  findPayment,
  isNamed,
  isPse,
  type PaidOrder,
  type PaymentTable,
} from '@/state/orders/payment';
import {
  CodensaIcon,
  DinersIcon,
  MasterCardIcon,
  payments,
  VisaIcon,
} from '@/store/components/common/Icons/pictures/payments';

import { PaymentLogo, type PaymentLogoProps } from '../OrderPlaced/PaymentLogo';

const { AmexIcon, CardPaymentIcon, CashIcon, PseIcon, TCN } = payments;

const ownCard = { of: TCN, label: 'Tarjeta Norvanta' };
const cash = { of: CashIcon };
const pse = { of: PseIcon };

const signs: PaymentTable<PaymentLogoProps> = [
  [({ name }) => name.includes('Visa'), { of: VisaIcon, label: 'Visa' }],
  [({ name }) => name.includes('Diners'), { of: DinersIcon, label: 'Diners Club' }],
  [({ name }) => name === 'American Express', { of: AmexIcon, label: 'American Express' }],
  [({ name }) => name.includes('Codensa'), { of: CodensaIcon, label: 'Codensa' }],
  [isNamed('cash'), cash],
  [({ paymentSystem }) => paymentSystem === '17', cash],
  [isNamed('cardpromissory'), ownCard],
  [({ paymentSystem }) => paymentSystem === '502', ownCard],
  [({ name }) => name.includes('Norvanta'), ownCard],
  [({ name }) => name.includes('Mastercard'), { of: MasterCardIcon, label: 'Mastercard' }],
  [({ name }) => name.includes('Tarjeta de Crédito'), { of: CardPaymentIcon }],
  [isPse, pse],
  [({ name }) => name === 'PSE', pse],
];

/** The logo of how an order of the main store was paid; nothing for a payment without one. */
export function PaymentDataIcon(order: PaidOrder) {
  const sign = findPayment(signs, order);
  return sign ? <PaymentLogo {...sign} width={50} height={32} /> : null;
}
