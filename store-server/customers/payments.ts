import type { Payment } from './types';

export const cash: Payment = {
  paymentSystem: '47',
  paymentSystemName: 'Cash',
  group: 'cash',
  installments: 1,
};

/** A transfer from the customer's bank. */
export const pse: Payment = {
  paymentSystem: '201',
  paymentSystemName: 'PSE',
  group: 'PSE',
  installments: 1,
};

/** The chain's own credit card. */
export const ownCard: Payment = {
  paymentSystem: '502',
  paymentSystemName: 'Tarjeta de Crédito Norvanta',
  group: 'creditCard',
  installments: 24,
  lastDigits: '4417',
};

/** Other ways to pay than those of the web checkout. */
export const otherPayments: Payment[] = [
  {
    paymentSystem: '17',
    paymentSystemName: 'Pago en caja',
    group: 'promissory',
    installments: 1,
  },
  { paymentSystem: '205', paymentSystemName: 'Codensa', group: 'promissory', installments: 6 },
  {
    paymentSystem: '202',
    paymentSystemName: 'cardPromissory',
    group: 'promissory',
    installments: 1,
  },
  {
    paymentSystem: '44',
    paymentSystemName: 'Tarjeta Débito Visa',
    group: 'debitCard',
    installments: 1,
    lastDigits: '0093',
  },
];

/** Who issued a card, by how its number begins. */
const issuers: [start: RegExp, paymentSystem: string, paymentSystemName: string][] = [
  [/^4/, '2', 'Visa'],
  [/^(5[1-5]|2[2-7])/, '4', 'Mastercard'],
  [/^3[47]/, '1', 'American Express'],
  [/^3[068]/, '3', 'Diners'],
];

/** A payment by card; nothing for one that the store doesn't take. Of its number no more than four digits are kept. */
export function byCard(cardNumber: string, installments: number): Payment | undefined {
  const issuer = issuers.find(([start]) => start.test(cardNumber));
  if (!issuer || !isCardNumber(cardNumber)) return undefined;
  const [, paymentSystem, paymentSystemName] = issuer;
  const lastDigits = cardNumber.slice(-4);
  return { paymentSystem, paymentSystemName, group: 'creditCard', installments, lastDigits };
}

/** The name that tells a card from the customer's others. */
export const cardName = ({ paymentSystemName, lastDigits }: Payment): string =>
  `${paymentSystemName} •••• ${lastDigits}`;

/** Checks a card's number by its last digit, which follows from the others. */
function isCardNumber(digits: string): boolean {
  const sum = [...digits].reverse().reduce((total, digit, index) => {
    const value = Number(digit) * (index % 2 ? 2 : 1);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return /^\d{13,19}$/.test(digits) && sum % 10 === 0;
}
