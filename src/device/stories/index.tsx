/* eslint-disable @typescript-eslint/no-require-imports -- Loaded only where it is linked. */
import { useRef } from 'react';
import type { Storyly } from 'storyly-react-native';

import { settings } from '../settings';
import type { StoriesStripProps } from './types';

/** Nothing in a build without the service's token. */
const Strip: typeof Storyly | undefined = settings.NORVANTA_STORIES_TOKEN
  ? require('storyly-react-native').Storyly
  : undefined;

export const hasStories = Strip !== undefined;

/** The service's row of stories, and the stories themselves once one is opened. */
export function StoriesStrip({ token, width, height, onPress }: StoriesStripProps) {
  const strip = useRef<Storyly>(null);
  return (
    Strip && (
      <Strip
        ref={strip}
        storylyId={token}
        style={{ width, height }}
        onPress={({ story }) => onPress(story?.actionUrl, () => strip.current?.closeStory())}
      />
    )
  );
}
