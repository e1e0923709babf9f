import { useMemo } from 'react';

import { Render } from '../navigation/Render';
import { EngineProvider, type EngineData } from '../screens/EngineProvider';

/** Draws the app that its documents describe. */
export function Engine({ blocks, rawHooks, routes }: EngineData) {
  const data = useMemo(() => ({ blocks, rawHooks, routes }), [blocks, rawHooks, routes]);
  return (
    <EngineProvider data={data}>
      <Render />
    </EngineProvider>
  );
}
