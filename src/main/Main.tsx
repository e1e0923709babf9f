import { StyleSheet } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { MainContent } from './MainContent';

export function Main() {
  return (
    <SafeAreaProvider style={styles.ground} initialMetrics={initialWindowMetrics}>
      <MainContent />
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ ground: { backgroundColor: '#fff' } });
