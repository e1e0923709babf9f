import { memo, useMemo } from 'react';

import { useHookCompiler } from '../commerce/useOmniHook';
import type { RawHooks, RouteEntry, ScreenBlock } from '../documents';
import { getConfig } from '../navigation/getConfig';
import { useStyleguide } from '../styles/StyleguideProvider';

import { useEngine } from './EngineProvider';
import { ExtensionProvider } from './ExtensionProvider';
import { FailureBoundary } from './FailureBoundary';
import { importHooks } from './importHooks';
import { Layout } from './Layout';
import { ScreenFailure } from './ScreenFailure';
import { useBeforePaint } from './useBeforePaint';
import { useChildren } from './useChildren';
import { useCurrentBlock } from './useCurrentBlock';

export interface ExtensionComponentProps {
  navigation: { setOptions(options: object): void };
  route: { key?: string; name: string; params?: any };
  screenProps: RouteEntry;
}

/** Every screen of the app: the block of its route, drawn through the registry. */
export function ExtensionComponent(props: ExtensionComponentProps) {
  const { blocks, rawHooks } = useEngine();
  const { name } = props.route;
  const block = useCurrentBlock(blocks[`store.${name}`]);
  return (
    <FailureBoundary part={`pantalla: ${name}`} fallback={ScreenFailure}>
      <Screen {...props} block={block} rawHooks={rawHooks} />
    </FailureBoundary>
  );
}

interface ScreenProps extends ExtensionComponentProps {
  block: ScreenBlock | undefined;
  rawHooks: RawHooks;
}

const Screen = memo(function Screen(props: ScreenProps) {
  const { block, rawHooks, navigation, route, screenProps } = props;
  const { icons, ui, onEveryScreen: Companion } = useStyleguide().sharedComponents;
  const compile = useHookCompiler();
  const context = useMemo(
    () => ({ hooks: importHooks(rawHooks, block?.importContext ?? [], compile) }),
    [rawHooks, block, compile],
  );
  const children = useChildren(block);

  // Once: later the screen's own components may have set other options.
  useBeforePaint(() => {
    const { headerLeftLogic, headerRightLogic } = screenProps.options ?? {};
    // The route has its options already, and another word on them draws all of its navigator again. Only
    // the screen knows the hooks that its header's icons run.
    if (!headerLeftLogic && !headerRightLogic) return;
    navigation.setOptions(getConfig(screenProps, route, icons, ui, context.hooks));
  });

  return (
    <ExtensionProvider data={context}>
      <Layout>
        {children}
        {Companion && <Companion />}
      </Layout>
    </ExtensionProvider>
  );
});
