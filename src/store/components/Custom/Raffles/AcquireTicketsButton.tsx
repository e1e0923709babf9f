import { StyleSheet } from 'react-native';

import { Button, Text } from '@/store/components/common/primitives';
import { mainButton, mainButtonText } from '@/theme/looks';

/** Stands below the tickets that a member can have for points. The programme doesn't give any in the app yet. */
export const AcquireTicketsButton = () => (
  <Button style={styles.button}>
    <Text style={mainButtonText}>Adquirir boletas</Text>
  </Button>
);

const styles = StyleSheet.create({ button: { ...mainButton, backgroundColor: '#015CA9' } });
