import { useEffect, useMemo, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import blocks from '@/content/blocks';
import { rawHooks } from '@/content/hooks';
import customQueries from '@/content/queries/customQueries';
import { vtexDefaultQueries } from '@/content/queries/vtexDefaultQueries';
import { routes } from '@/content/routes';
import { sharedComponents } from '@/content/sharedComponents';
import { styles } from '@/content/styles';
import { onAppStateChange } from '@/device/appState';
import { startAttribution } from '@/device/attribution';
import { useAppFonts } from '@/device/fonts';
import { Coverable, CoverProvider } from '@/device/modal/Coverable';
import { onReachabilityChange } from '@/device/reachability';
import { settings } from '@/device/settings';
import { App } from '@/framework/app/App';
import { cmsFlag } from '@/framework/config/cmsFlag';
import { commerceConfig } from '@/framework/config/commerceConfig';
import { keepDocument, takeKeptDocument } from '@/framework/document/keptDocument';
import { RefreshBackground } from '@/framework/document/RefreshBackground';
import type { FrameworkPayload } from '@/framework/documents';
import { listenForEarlyLinks } from '@/framework/navigation/launchLink';
import { leadLinks, leadPages } from '@/framework/navigation/leadLinks';
import { FailureBoundary } from '@/framework/screens/FailureBoundary';
import { ScreenFailure } from '@/framework/screens/ScreenFailure';
import { SafeAreaService } from '@/framework/toasts/SafeAreaService';
import { useCartStore } from '@/state/cart/useCartStore';
import { placeInStore } from '@/state/links/expressLinks';
import { takePage } from '@/state/links/followLink';
import { machine } from '@/state/machines/machine';
import { machineActions } from '@/state/machines/machineActions';
import { storedContexts } from '@/state/machines/storedContexts';
import { useToast } from '@/store/components/common/Toast/host/useToast';
import { ToastHost } from '@/store/components/common/Toast/ToastHost';
import theme from '@/theme';

import { adoptContent, restoreContent } from './contentConfiguration';
import { LoadingAppInit } from './LoadingAppInit';
import { OfflineScreen } from './OfflineScreen';
import { reconcileCart } from './reconcileCart';
import { drawable } from './remoteScreens/drawable';
import { watchSession } from './watchSession';

const graphql = { customQueries, defaultQueries: vtexDefaultQueries };

/** How long who has used the app before waits for a newer document than the one that it ran on last. */
const documentWait = 1500;
/** A document that the app has run on for so long doesn't end it. */
const trialTime = 10_000;

/** Decides what fills the screen: the app or its splash, and over them the word that there is no connection. */
export function MainContent() {
  const [online, setOnline] = useState(true);
  const [contentRestored, setContentRestored] = useState(false);
  const [isOpen, setIsOpen] = useState(false);
  const canOpen = online && contentRestored;
  const { document, cmsManager, isAwaited } = useDocument(canOpen, isOpen);
  const fontsReady = useAppFonts();
  const insets = useSafeAreaInsets();
  const { TOAST_TYPE_CONFIG } = useToast();
  const syncingOrderForm = useCartStore((store) => store.syncingOrderForm);

  useEffect(() => {
    startAttribution({
      devKey: settings.NORVANTA_APPSFLYER_DEV_KEY ?? '',
      appId: settings.NORVANTA_APP_STORE_ID ?? '',
      isDebug: false,
      onInstallConversionDataListener: true,
      onDeepLinkListener: true,
      timeToWaitForATTUserAuthorization: 10,
    });
  }, []);

  // An unknown connection counts as none.
  useEffect(() => onReachabilityChange((connected) => setOnline(connected === true)), []);

  useEffect(() => {
    restoreContent().finally(() => setContentRestored(true));
  }, []);

  useEffect(() => SafeAreaService.setInsets(insets), [insets]);

  useEffect(() => {
    reconcileCart(syncingOrderForm);
    return onAppStateChange((state) => {
      if (state === 'active') reconcileCart(syncingOrderForm);
    });
  }, [syncingOrderForm]);

  useEffect(watchSession, []);

  useEffect(() => {
    leadLinks(placeInStore);
    leadPages(takePage);
    listenForEarlyLinks();
  }, []);

  const content = cmsFlag.cms ? document?.content : undefined;
  const screens = useMemo(() => ({ ...blocks, ...drawable(content) }), [content]);
  const stateMachines = useMemo(
    () => ({ machine: { ...machine, cmsManager }, machineActions, storedContexts }),
    [cmsManager],
  );

  // From then on it stays, with all that the customer has open.
  const isReady = canOpen && fontsReady && !isAwaited;
  if (isReady && !isOpen) setIsOpen(true);

  return (
    <CoverProvider value={online ? null : <OfflineScreen styles={styles['styles.view-offline']} />}>
      <Coverable>
        {isOpen ? (
          <FailureBoundary part="la app" fallback={ScreenFailure}>
            <App
              config={commerceConfig}
              graphql={graphql}
              blocks={screens}
              routes={routes}
              theme={theme}
              sharedComponents={sharedComponents}
              styles={styles}
              hooks={rawHooks}
              stateMachines={stateMachines}
              fallback={<LoadingAppInit />}
            />
          </FailureBoundary>
        ) : (
          <LoadingAppInit />
        )}
        <ToastHost config={TOAST_TYPE_CONFIG} topOffset={insets.top + 10} />
      </Coverable>
    </CoverProvider>
  );
}

/** The platform's newest document, or the one that the app ran on last where a start has to wait for that. */
function useDocument(canOpen: boolean, isOpen: boolean) {
  const [document, setDocument] = useState<FrameworkPayload>();
  const [cmsManager, setCmsManager] = useState(machine.cmsManager);
  const [loading, setLoading] = useState(true);

  useEffect(() => {
    // What a document brings takes the place of what was restored, never the other way round.
    if (!canOpen) return undefined;
    let isCurrent = true;
    const receive = async (document: FrameworkPayload) => {
      const newer = cmsFlag.cms && (await adoptContent(document.machine?.cmsManager));
      setDocument(document);
      if (newer) setCmsManager(newer);
    };
    // A load whose connection was lost says nothing about the one that begins when it is back.
    const end = (isLoading: boolean) => isCurrent && setLoading(isLoading);
    // The load has logged its failure; the app runs on the content that it has.
    RefreshBackground(receive, end).catch(() => {});
    return () => void (isCurrent = false);
  }, [canOpen]);

  const isAwaited = cmsFlag.cms && loading && !document;
  useEffect(() => {
    if (!isAwaited || !canOpen) return undefined;
    const timer = setTimeout(async () => {
      const last = await takeKeptDocument();
      if (last) setDocument((newer) => newer ?? last);
    }, documentWait);
    return () => clearTimeout(timer);
  }, [isAwaited, canOpen]);

  useEffect(() => {
    if (!isOpen || !cmsFlag.cms) return undefined;
    const timer = setTimeout(() => keepDocument(document), trialTime);
    return () => clearTimeout(timer);
  }, [isOpen, document]);

  return { document, cmsManager, isAwaited };
}
