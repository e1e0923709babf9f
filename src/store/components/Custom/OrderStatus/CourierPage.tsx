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
  /** What is said in its place when it can't be had. */
  failure: string;
  isStill?: boolean;
  /** Lies over it, unless it has failed. */
  children?: ReactNode;
}

/** A page of the courier's that lies in a screen and shows how things stand now. */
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
