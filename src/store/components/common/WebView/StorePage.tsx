import { StyleSheet, View } from 'react-native';

import { WebPage } from '@/device/webPage';
import { useStyles } from '@/framework/styles/useStyles';

import { LoadingWithLogo } from '../Loading/LoadingWithLogo';

import { PageFailure } from './PageFailure';
import { pageScript } from './pageScript';
import { useStage } from './useStage';

export type StorePageProps = {
  uri: string;
  /** What the web store draws around the text: it is hidden. */
  selector?: string[];
  style?: string;
};

/** A page of the web store. It stays behind a loader until it looks like a part of the app. */
export function StorePage(props: StorePageProps & { stopsLaterLinks?: boolean }) {
  const { uri, selector, style, stopsLaterLinks } = props;
  const styles = useStyles(style);
  const { stage, onTidy, onLoaded, onFailed, retry } = useStage(Boolean(selector));
  const isHidden = stage !== 'shown';

  if (stage === 'failed') return <PageFailure retry={retry} />;
  return (
    <View style={styles.container}>
      {isHidden && (
        <View style={styles.loadingContainer}>
          <LoadingWithLogo />
        </View>
      )}
      <View style={own.page} aria-hidden={isHidden}>
        <WebPage
          uri={uri}
          title="Página de Norvanta"
          script={selector && pageScript({ uri, selector, stopsLaterLinks })}
          onMessage={(text) => text === 'done' && onTidy()}
          onLoaded={onLoaded}
          onFailed={onFailed}
          style={isHidden && own.hidden}
        />
      </View>
    </View>
  );
}

const own = StyleSheet.create({ page: { flex: 1 }, hidden: { opacity: 0 } });
