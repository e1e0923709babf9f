import { StyleSheet, View } from 'react-native';

import { FootRoom } from '../Layout/FootRoom';
import { WebPage } from '@/device/webPage';
import { useStyles } from '@/framework/styles/useStyles';

import { AboveKeyboard } from '../Layout/AboveKeyboard';
import { LoadingWithLogo } from '../Loading/LoadingWithLogo';

import { PageFailure } from './PageFailure';
import { pageScript, type PageScriptOptions } from './pageScript';
import { useStage } from './useStage';

export type StorePageProps = {
  uri: string;
  /** What the web store draws around the text: it is hidden. */
  selector?: string[];
  style?: string;
};

interface Options
  extends StorePageProps, Pick<PageScriptOptions, 'stopsLaterLinks' | 'keepsWidth'> {
  /** What a screen reader calls the page. */
  title?: string;
  /** Runs in a page of which nothing is hidden, once it has loaded. */
  script?: string;
  /** Whether the page stands in a sheet, which makes room for the keyboard itself. */
  isInSheet?: boolean;
}

/** A page of the web store or of a partner. It stays behind a loader until it looks like a part of the app. */
export function StorePage({
  uri,
  selector,
  style,
  title = 'Página de Norvanta',
  script,
  isInSheet = false,
  ...tidying
}: Options) {
  const styles = useStyles(style);
  const { stage, onTidy, onLoaded, onFailed, retry } = useStage(Boolean(selector));
  const isHidden = stage !== 'shown';

  if (stage === 'failed') return <PageFailure retry={retry} />;
  return (
    <FootRoom style={styles.container}>
      {isHidden && (
        <View style={styles.loadingContainer}>
          <LoadingWithLogo />
        </View>
      )}
      <View style={own.page} aria-hidden={isHidden}>
        <AboveKeyboard enabled={!isInSheet}>
          <WebPage
            uri={uri}
            title={title}
            script={selector ? pageScript({ uri, selector, ...tidying }) : script}
            onMessage={(text) => text === 'done' && onTidy()}
            onLoaded={onLoaded}
            onReopening={retry}
            onFailed={onFailed}
            style={isHidden && own.hidden}
          />
        </AboveKeyboard>
      </View>
    </FootRoom>
  );
}

const own = StyleSheet.create({ page: { flex: 1 }, hidden: { opacity: 0 } });
