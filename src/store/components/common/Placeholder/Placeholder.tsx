/*
 * Fills the screen with an optional heading from the node, a fixed notice and a button that leads
 * to the store. The button gets its target from the state machine and passes it to the navigation,
 * both taken from `useCommons`.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode } from '@/framework/documents';
import { activeHome } from '@/state/store/activeSalesChannel';

/**
 * The title comes from the data of the node and may be of any type, so it is turned into a text
 * before it is drawn: 5 becomes "5". An empty title or a 0 draws no heading, and the explicit
 * `null` keeps such a value from landing bare in the `View`, where React Native allows no text.
 */
interface PlaceholderNode extends BlockNode {
  props?: { title?: unknown };
}

/** Stands where a screen isn't built yet, and says so. */
export function Placeholder({ props }: PlaceholderNode) {
  // The home is looked up at the press, not while drawing, so it follows the sales channel that is
  // active by then.
  const { Navigation, StateMachine } = useCommons();
  return (
    <View style={styles.screen}>
      {props?.title ? (
        <Text style={styles.title} accessibilityRole="header">
          {String(props.title)}
        </Text>
      ) : null}
      <Text style={styles.text}>Estamos construyendo esta sección. Pronto estará lista.</Text>
      <Pressable
        accessibilityRole="button"
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        onPress={() => Navigation.linkTo(activeHome(StateMachine))}
      >
        <Text style={styles.buttonText}>Ir a la tienda</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
    gap: 8,
    backgroundColor: '#fff',
  },
  title: { fontFamily: 'Montserrat-Bold', fontSize: 18, color: '#1D1D1B', textAlign: 'center' },
  text: { fontFamily: 'Montserrat-Medium', fontSize: 14, color: '#595959', textAlign: 'center' },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 24,
    marginTop: 16,
    borderRadius: 24,
    borderWidth: 1.5,
    borderColor: '#005CA9',
  },
  pressed: { backgroundColor: '#F7F7F7' },
  buttonText: { fontFamily: 'Montserrat-Bold', fontSize: 14, color: '#005CA9' },
});
