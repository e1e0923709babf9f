import { render, screen } from '@testing-library/react-native';

import {
  CodensaIcon,
  DinersIcon,
  MasterCardIcon,
  payments,
  VisaIcon,
} from '@/store/components/common/Icons/pictures/payments';

import { PaymentLogo } from '../OrderPlaced/PaymentLogo';
import { PaymentDataIcon } from './PaymentDataIcon';

const { AmexIcon, CardPaymentIcon, CashIcon, PseIcon, TCN } = payments;

test.each([
  [{ paymentSystemName: 'Visa', paymentSystem: '17' }, VisaIcon],
  [{ paymentSystemName: 'Diners' }, DinersIcon],
  [{ paymentSystemName: 'American Express' }, AmexIcon],
  [{ paymentSystemName: 'Codensa', paymentSystem: '502' }, CodensaIcon],
  [{ paymentSystemName: 'Cash' }, CashIcon],
  [{ paymentSystemName: 'Efecty', paymentSystem: '17' }, CashIcon],
  [{ paymentSystemName: 'Tarjeta de Crédito Norvanta' }, TCN],
  [{ paymentSystemName: 'cardPromissory' }, TCN],
  [{ paymentSystemName: 'Otra', paymentSystem: '502' }, TCN],
  [{ paymentSystemName: 'Mastercard Débito' }, MasterCardIcon],
  [{ paymentSystemName: 'Tarjeta de Crédito' }, CardPaymentIcon],
  [{ paymentSystemName: 'Banco', group: 'PSE' }, PseIcon],
  [{ paymentSystemName: 'visa' }, undefined],
])('the sign of %j', (paymentData, expected) => {
  render(<PaymentDataIcon paymentData={paymentData} />);
  expect(screen.UNSAFE_queryByType(PaymentLogo)?.props.of).toBe(expected);
});
