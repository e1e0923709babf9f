import { useEffect, useEffectEvent, useState } from 'react';

import { systemName } from '@/device/platform';
import { settings } from '@/device/settings';
import type { BlockNode } from '@/framework/documents';
import { showToastSuccess } from '@/framework/toasts/showToastSuccess';
import { generateScript } from '@/state/checkout/page/cardsScript';
import { handOverSession, type PageCookies } from '@/state/checkout/page/handOverSession';
import type { PageParts } from '@/state/checkout/page/PageParts';

import { CustomerPage, PageLoading } from './CustomerPage';

interface PaymentMethodsNode extends BlockNode {
  props?: PageParts;
}

const uri = `${settings.NORVANTA_WEB_STORE}/account#/cards`;

/** The cards that the customer has saved, on the web store's own page. */
export function PaymentMethods({ props }: PaymentMethodsNode) {
  const [script, setScript] = useState<string>();
  const [attempt, setAttempt] = useState(0);
  const scriptFor = useEffectEvent((cookies: PageCookies) => generateScript(cookies, props));

  useEffect(() => {
    handOverSession().then((cookies) => setScript(scriptFor(cookies)));
    showToastSuccess({
      type: 'success',
      text2: 'Esto puede tomar un momento',
      visibilityTime: 5000,
      position: 'top',
      topOffset: systemName === 'android' ? 35 : 85,
    });
  }, []);

  if (!script) return <PageLoading />;
  return (
    <CustomerPage
      key={attempt}
      uri={uri}
      title="Mis medios de pago"
      earlyScript={script}
      script={script}
      keepsProtocol
      bounces={false}
      retry={() => setAttempt(attempt + 1)}
    />
  );
}
