import { createContext, type ReactNode, use, useState } from 'react';

import { InView } from './InView';

/** Whether what lies within stands on the first screen of a page, where `WhenNear` mounts its children at once. */
export const FirstScreen = createContext(false);

interface WhenNearProps {
  /** Stands there until the children are mounted, and is best as high as they will be. */
  placeholder: ReactNode;
  children: ReactNode;
}

/** How far ahead of the visible part things are mounted: about what a thumb scrolls while a shelf is loaded. */
export const ahead = 400;

/** Mounts what loads data of its own when it is about to come into view, and keeps it from then on. */
export function WhenNear({ placeholder, children }: WhenNearProps) {
  const [isNear, setIsNear] = useState(use(FirstScreen));
  if (isNear) return children;
  return (
    <InView ahead={ahead} onView={() => setIsNear(true)}>
      {placeholder}
    </InView>
  );
}
