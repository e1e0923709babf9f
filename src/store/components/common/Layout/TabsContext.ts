import { createContext } from 'react';

interface Tabs {
  labels: string[];
  selected: number;
  /** The tabs that have been selected before: their pages are built and stay. */
  opened: Set<number>;
}

export const TabsContext = createContext<Tabs>({ labels: [], selected: 0, opened: new Set() });
