import { MasterCardIcon, VisaIcon } from '@/store/components/common/Icons/pictures/payments';

import { PaymentLogo } from './PaymentLogo';

/** The logo of a card: Mastercard's, or else Visa's. */
export const CardLogo = ({ paymentSystemName = '' }: { paymentSystemName?: string }) =>
  paymentSystemName.toLowerCase() === 'mastercard' ? (
    <PaymentLogo of={MasterCardIcon} label="Mastercard" width={50} height={47} />
  ) : (
    <PaymentLogo of={VisaIcon} label="Visa" width={50} height={47} />
  );
