import { StyleSheet, Text, View } from 'react-native';

/** Stands where a screen isn't built yet, and says so. */
export function Placeholder({ props }: { props: { title: string } }) {
  return (
    <View style={styles.container}>
      <Text style={styles.title} accessibilityRole="header">
        {props.title}
      </Text>
      <Text style={styles.text}>Estamos construyendo esta sección. Pronto estará lista.</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 8 },
  title: { fontFamily: 'Montserrat-Bold', fontSize: 18, color: '#1D1D1B', textAlign: 'center' },
  text: { fontFamily: 'Montserrat-Medium', fontSize: 14, color: '#595959', textAlign: 'center' },
});
