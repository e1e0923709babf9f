import type { OrderPayment } from './OrderDocument';

export interface PaidOrder {
  /** "No Payment" for an order that cost nothing. */
  paymentMethod?: string;
  paymentData?: OrderPayment;
}

type Known = OrderPayment & { name: string; method?: string };

/** The result for each kind of payment. The first row whose test a payment passes decides. */
export type PaymentTable<Result> = [holds: (payment: Known) => boolean, result: Result][];

export function findPayment<Result>(
  table: PaymentTable<Result>,
  { paymentMethod: method, paymentData }: PaidOrder,
): Result | undefined {
  const payment = { ...paymentData, name: paymentData?.paymentSystemName ?? '', method };
  return table.find(([holds]) => holds(payment))?.[1];
}

const names: Record<string, string> = {
  cash: 'Pago Contraentrega Efectivo',
  cardpromissory: 'Pago Contraentrega Tarjeta de Crédito Norvanta',
};

/** The customers' own name for a way to pay. */
export const paymentName = (method = ''): string => names[method.toLowerCase()] ?? method;

export const isPse = ({ group }: OrderPayment): boolean => group === 'PSE';
export const isNamed =
  (word: string) =>
  ({ name }: Known): boolean =>
    name.toLowerCase() === word;

const expressLabels: PaymentTable<string> = [
  [({ method }) => method === 'No Payment', 'No Payment'],
  [isPse, 'PSE'],
  [({ lastDigits }) => !lastDigits, ''],
  [({ method }) => method?.toLowerCase() === 'cash', 'Efectivo'],
  [({ group }) => group === 'creditCard', 'Tarjeta de crédito {digits}'],
  // The chain's own card may have a group of its own.
  [({ name }) => name.includes('Tarjeta de Crédito'), 'Tarjeta de crédito {digits}'],
  [() => true, 'Tarjeta de debito {digits}'],
];

const mainStoreLabels: PaymentTable<string> = [
  [({ name }) => name === 'PSE', 'Pago online PSE'],
  [({ paymentSystem }) => paymentSystem === '17', 'Pago en caja'],
  [({ paymentSystem }) => paymentSystem === '205', 'Contraentrega Codensa'],
  [isPse, 'Pago online PSE'],
  [isNamed('cash'), 'Contraentrega efectivo'],
  [isNamed('cardpromissory'), 'Contraentrega Tarjeta Norvanta'],
  [({ name }) => name.includes('Tarjeta Débito'), 'Tarjeta débito {digits}'],
  [({ method }) => method === 'No Payment', 'No Payment'],
  [({ group }) => group === 'creditCard', 'Tarjeta de crédito {digits}'],
  [({ name }) => name.includes('Tarjeta de Crédito'), 'Tarjeta de crédito {digits}'],
  [({ paymentSystem }) => String(paymentSystem) === '4', 'Tarjeta de crédito {digits}'],
  // Wallets, vouchers and others without a card.
  [({ name, lastDigits }) => !!name && !lastDigits, '{name}'],
  [() => true, 'Tarjeta débito {digits}'],
];

const labelFrom = (table: PaymentTable<string>) => (order: PaidOrder) => {
  const { lastDigits: digits, paymentSystemName: name = '' } = order.paymentData ?? {};
  return findPayment(table, order)!
    .replace('{name}', () => name)
    .replace('{digits}', () => (digits ? `| **** ${digits}` : ''));
};

/** What an order of the express store was paid with; empty where there is nothing to say. */
export const expressPaymentLabel = labelFrom(expressLabels);
/** What an order of the main store was paid with. */
export const paymentLabel = labelFrom(mainStoreLabels);

/** In how many parts an order was paid, such as "03 Cuotas"; empty for a payment without any. */
export const installmentsText = (installments?: number | null): string =>
  Number(installments) > 0 ? `${String(installments).padStart(2, '0')} Cuotas` : '';
