/*
 * Puts the app's content inside the safe area provider and, in development, lets a menu request
 * swap it for the gallery. Nothing here swaps it back.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { onDeveloperRequest } from '@/device/developerMenu';
import { galleryPath } from '@/gallery/galleryPath';

import { MainContent } from './MainContent';

export function Main() {
  // React calls a function that is handed to useState or to its setter. The component is therefore
  // wrapped in another one; bare, it would be run and its result kept.
  const [Content, setContent] = useState<ComponentType>(() => MainContent);

  useEffect(() => {
    // Within the condition, so that a release has neither the menu nor the gallery's code.
    if (__DEV__) {
      onDeveloperRequest('Galería de piezas', galleryPath, () => {
        // eslint-disable-next-line @typescript-eslint/no-require-imports
        const { Gallery } = require('@/gallery/Gallery') as typeof import('@/gallery/Gallery');
        setContent(() => Gallery);
      });
    }
  }, []);

  return (
    <SafeAreaProvider style={styles.ground} initialMetrics={initialWindowMetrics}>
      <Content />
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ ground: { backgroundColor: '#fff' } });
