import { StyleSheet, View } from 'react-native';

import { linkTo } from '@/framework/navigation/linkTo';
import { mainButton, mainButtonText, noteScreen, texts } from '@/theme/looks';

import { Button, Text } from '../primitives';

/** Fills a screen for customers alone: a link can lead a guest there. */
export const SignInNote = ({ text }: { text: string }) => (
  <View style={styles.screen}>
    <Text style={styles.text}>{text}</Text>
    <Button style={mainButton} onPress={() => linkTo('/auth/signin/vtex-auth')}>
      <Text style={mainButtonText}>Iniciar sesión</Text>
    </Button>
  </View>
);

const styles = StyleSheet.create({
  screen: noteScreen,
  text: { ...texts.sectionTitle, textAlign: 'center' },
});
