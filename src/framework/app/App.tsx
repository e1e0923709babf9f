import { useEffect, useMemo, useState, type ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { touchWatcher } from '@/device/touch';
import { CommerceProvider } from '@/providers/storefront/CommerceProvider';

import { PluginProvider } from '../commerce/PluginProvider';
import type { GraphqlConfig } from '../commerce/types';
import type { CommerceConfig, CommerceVariables } from '../config/commerceConfig';
import type {
  Blocks,
  RawHooks,
  RouteTree,
  SharedComponents,
  SheetMap,
  StateMachines,
  Theme,
} from '../documents';
import { GlobalStateProvider } from '../machines/GlobalStateProvider';
import { restoreMachines } from '../machines/snapshots';
import { readLaunchLink } from '../navigation/launchLink';
import { StatusSigns, StatusStrip } from '../screens/statusStrip';
import { StyleguideProvider } from '../styles/StyleguideProvider';
import { Engine } from './Engine';

interface AppContent {
  config: CommerceConfig;
  graphql: GraphqlConfig;
  blocks: Blocks;
  routes: RouteTree;
  theme: Theme;
  sharedComponents: SharedComponents;
  styles: SheetMap;
  hooks: RawHooks;
  stateMachines: StateMachines;
}

/** Everything that the app shows once it has started. */
export function App({ fallback, ...content }: AppContent & { fallback?: ReactNode }) {
  const [restoring, setRestoring] = useState(true);

  useEffect(() => {
    Promise.all([restoreMachines(content.stateMachines), readLaunchLink()]).finally(() =>
      setRestoring(false),
    );
    // Definitions that come later belong to machines that run already.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  if (restoring) return fallback;
  return (
    <>
      <StatusStrip />
      {/* Measured anew: below the strip nothing has to keep clear of the status bar. */}
      <SafeAreaProvider {...touchWatcher}>
        <AppRender {...content} />
      </SafeAreaProvider>
    </>
  );
}

const noComponents = {};

function AppRender({ config, graphql, hooks, stateMachines, ...content }: AppContent) {
  const { blocks, routes, theme, styles, sharedComponents } = content;
  const { variables } = config;
  const locale = variables.locale ?? 'es-CO';
  const commerce = useMemo(
    () => ({ variables: withoutHalfCredentials(variables), graphql }),
    [variables, graphql],
  );

  return (
    <CommerceProvider locale={locale}>
      <PluginProvider locale={locale} config={commerce}>
        <StyleguideProvider
          config={{ theme, styles, sharedComponents, CustomComponents: noComponents }}
        >
          <StatusSigns />
          <GlobalStateProvider stateMachines={stateMachines}>
            <Engine blocks={blocks} rawHooks={hooks} routes={routes} />
          </GlobalStateProvider>
        </StyleguideProvider>
      </PluginProvider>
    </CommerceProvider>
  );
}

/** The platform takes its key and token together or not at all. */
function withoutHalfCredentials(variables: CommerceVariables): CommerceVariables {
  const { domain, auctionKey, 'X-VTEX-API-AppKey': key, 'X-VTEX-API-AppToken': token } = variables;
  const credentials =
    key && token ? { 'X-VTEX-API-AppKey': key, 'X-VTEX-API-AppToken': token } : undefined;
  return { domain, auctionKey, ...credentials };
}
