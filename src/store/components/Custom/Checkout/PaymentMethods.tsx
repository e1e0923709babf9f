import { useEffect } from 'react';

import { systemName } from '@/device/platform';
import type { BlockNode } from '@/framework/documents';
import { showToastSuccess } from '@/framework/toasts/showToastSuccess';
import type { PageParts } from '@/state/checkout/page/PageParts';

import { AccountPage } from './AccountPage';

interface PaymentMethodsNode extends BlockNode {
  props?: PageParts;
}

/** The cards that the customer has saved, on the web store's own page. */
export function PaymentMethods({ props }: PaymentMethodsNode) {
  useEffect(() => {
    showToastSuccess({
      type: 'success',
      text2: 'Esto puede tomar un momento',
      visibilityTime: 5000,
      position: 'top',
      topOffset: systemName === 'android' ? 35 : 85,
    });
  }, []);
  return <AccountPage path="/account#/cards" title="Mis medios de pago" parts={props} />;
}
