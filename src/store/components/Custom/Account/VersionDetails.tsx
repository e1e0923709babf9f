/*
 * Reads the versions of the content and of the app once, on mounting, and shows each on a line of
 * its own.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { getData } from '@/framework/document/getData';
import type { FrameworkPayload, Sheet } from '@/framework/documents';
import { Text } from '@/store/components/common/primitives';

/** Which content and which app the customer has, for who looks into a fault. */
export function VersionDetails({ styles }: { styles: Sheet }) {
  // Starts empty, so the labels are drawn at once and the versions join them when the read
  // succeeds.
  const [{ versionBlock, versionApp }, setVersions] = useState<FrameworkPayload>({});
  // A failed read is only logged: the labels stay without a version and the screen goes on
  // working.
  useEffect(() => {
    getData().then(setVersions, (error) => console.warn('No version is known', error));
  }, []);
  return (
    <View style={styles.containerVersionCMS}>
      <Text style={styles.textVersionCMS}>Block Versión: {versionBlock as string}</Text>
      <Text style={styles.textVersionCMS}>App Versión: {versionApp as string}</Text>
    </View>
  );
}
