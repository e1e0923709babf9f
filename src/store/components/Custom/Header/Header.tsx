import { StyleSheet, Text, View } from 'react-native';

import { Logo } from '@/store/components/common/Icons/Logo';

/** The bar above the home. */
export function Header() {
  return (
    <View style={styles.bar}>
      <Logo width={32} height={32} color="#E30613" />
      <Text style={styles.name} accessibilityRole="header">
        norvanta
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: '#E5E5E5',
    backgroundColor: '#fff',
  },
  name: { fontFamily: 'Montserrat-ExtraBold', fontSize: 20, letterSpacing: -0.5, color: '#E30613' },
});
