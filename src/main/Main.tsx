import { StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { MainContent } from './MainContent';

export function Main() {
  return (
    <SafeAreaProvider style={styles.ground}>
      <MainContent />
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ ground: { backgroundColor: '#fff' } });
