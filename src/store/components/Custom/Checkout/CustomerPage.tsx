import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { WebPage } from '@/device/webPage';
import type { WebPageProps } from '@/device/webPage/types';
import { useUnfrozenScreen } from '@/framework/navigation/useUnfrozenScreen';
import { isStorePage } from '@/state/checkout/page/webStore';
import { FootRoom } from '@/store/components/common/Layout/FootRoom';
import { Loading } from '@/store/components/common/Loading/Loading';
import { AboveKeyboard } from '@/store/components/common/Layout/AboveKeyboard';
import { PageFailure } from '@/store/components/common/WebView/PageFailure';
import { useStage } from '@/store/components/common/WebView/useStage';
import { colours } from '@/theme/looks';

interface CustomerPageProps extends Omit<
  WebPageProps,
  'onLoading' | 'onLoaded' | 'onReopening' | 'onFailed' | 'isFresh' | 'style'
> {
  /** The load of a page has ended, well or not. */
  onLoadEnd?: () => void;
  /**
   * Whether customers pay here. Then the first page alone waits behind the loader, and it isn't opened again by itself:
   * what it shows may have been paid.
   */
  takesPayment?: boolean;
  loader?: ReactNode;
  /** Begins again from the start. */
  retry: () => void;
}

/** What who may have paid should know when a page gets lost. */
const afterPayment =
  'Vuelve a intentar: si tu pedido quedó hecho, te lo diremos. Antes de pagar otra vez, revisa en tu banco si ya pagaste.';

/** A page of the web store that knows the customer, and whatever it leads to. */
export function CustomerPage({ onLoadEnd, takesPayment, retry, ...props }: CustomerPageProps) {
  const { loader, ...page } = props;
  const { stage, onLoaded, onFailed, retry: waitAgain } = useStage(false);
  const wasSeen = useWasSeen(stage === 'shown');
  useUnfrozenScreen();
  if (stage === 'failed') {
    return <PageFailure text={takesPayment && wasSeen ? afterPayment : undefined} retry={retry} />;
  }
  return (
    <FootRoom style={styles.screen}>
      <AboveKeyboard>
        <WebPage
          {...page}
          isFresh
          onLoading={takesPayment ? undefined : waitAgain}
          onReopening={(url) =>
            takesPayment && pageAt(url) === pageAt(page.uri) ? onFailed() : waitAgain()
          }
          onLoaded={() => {
            onLoaded();
            onLoadEnd?.();
          }}
          onFailed={(refusedUrl) => {
            // When a bank's page refuses something, the customer is to read there why. One that was only opened again
            // lacks the form that had led there, and knows nothing of them.
            const isReopened = takesPayment && stage === 'loading';
            if (!refusedUrl || isStorePage(refusedUrl) || isReopened) onFailed();
            onLoadEnd?.();
          }}
          style={styles.page}
        />
      </AboveKeyboard>
      {stage !== 'shown' && <PageLoading loader={loader} />}
    </FootRoom>
  );
}

/** The address of a page without what it is told, and without the place in it. */
const pageAt = (url: string) => url.replace(/\/?([?#].*)?$/s, '');

/** Whether the page was there long enough to be used. An Android phone first says of a lost page that it has loaded. */
function useWasSeen(isShown: boolean): boolean {
  const [wasSeen, setWasSeen] = useState(false);
  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(() => setWasSeen(true), 1000);
    return () => clearTimeout(timer);
  }, [isShown]);
  return wasSeen;
}

export const PageLoading = ({ loader = <Loading /> }: { loader?: ReactNode }) => (
  <View style={[StyleSheet.absoluteFill, styles.loading]}>{loader}</View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colours.ground },
  page: { overflow: 'hidden' },
  loading: { alignItems: 'center', justifyContent: 'center', backgroundColor: colours.ground },
});
