import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { WebPage } from '@/device/webPage';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { grey, GreyShapes } from '@/store/components/common/Loading/GreyShapes';
import { useStage } from '@/store/components/common/WebView/useStage';

interface CourierPageProps {
  /** The page's address, as `readPage` gives it. Until then its place is grey. */
  url?: string;
  /** What a screen reader calls it. */
  title: string;
  /** The text that is shown when the page can't be loaded. */
  failure: string;
  isStill?: boolean;
  /** Is drawn over the page, unless that has failed. */
  children?: ReactNode;
}

/** A page of the courier's inside a screen, which shows the order's current state. */
export const CourierPage = ({ url, ...page }: CourierPageProps) =>
  url ? (
    <Page key={url} url={url} {...page} />
  ) : (
    <View style={styles.page}>
      <Awaited />
      {page.children}
    </View>
  );

function Page({ url, title, failure, isStill, children }: CourierPageProps & { url: string }) {
  const { stage, onLoaded, onFailed, retry } = useStage(false);
  if (stage === 'failed') return <LoadFailure title={failure} retry={retry} />;
  return (
    <View style={styles.page}>
      <WebPage
        uri={url}
        title={title}
        isFresh
        isEmbedded
        isStill={isStill}
        onLoaded={onLoaded}
        onReopening={retry}
        onFailed={onFailed}
        style={styles.page}
      />
      {stage !== 'shown' && <Awaited />}
      {children}
    </View>
  );
}

const Awaited = () => (
  <GreyShapes style={StyleSheet.absoluteFill}>
    <View style={[grey, styles.page]} />
  </GreyShapes>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
