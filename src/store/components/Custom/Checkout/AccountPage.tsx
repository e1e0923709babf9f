import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';

import { settings } from '@/device/settings';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { generateScript } from '@/state/checkout/page/accountPageScript';
import { handOverSession } from '@/state/checkout/page/handOverSession';
import type { PageParts } from '@/state/checkout/page/PageParts';
import { checkSignIn } from '@/state/token/checkSignIn';

import { CustomerPage, PageLoading } from './CustomerPage';

interface AccountPageProps {
  /** The page's path on the web store, with the place in it. */
  path: string;
  title: string;
  parts?: PageParts;
  loader?: ReactNode;
}

/** A page of the customer's account on the web store. Parts that the app has itself are removed from it. */
export function AccountPage(props: AccountPageProps) {
  const [attempt, setAttempt] = useState(0);
  return <SignedInPage key={attempt} {...props} retry={() => setAttempt(attempt + 1)} />;
}

function SignedInPage({ path, parts, ...page }: AccountPageProps & { retry: () => void }) {
  const [script, setScript] = useState<string>();
  const { hooks } = useExtension();
  const prepare = useEffectEvent(async () => {
    await checkSignIn(hooks);
    return generateScript(await handOverSession(), parts);
  });
  useEffect(() => {
    prepare()
      .catch((error) => {
        console.warn('The web store has to ask who the customer is', error);
        return '';
      })
      .then(setScript);
  }, []);

  if (script === undefined) return <PageLoading loader={page.loader} />;
  return (
    <CustomerPage
      {...page}
      uri={settings.NORVANTA_WEB_STORE + path}
      earlyScript={script}
      script={script}
      keepsProtocol
      bounces={false}
    />
  );
}
