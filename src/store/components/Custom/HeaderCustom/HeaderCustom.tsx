import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode } from '@/framework/documents';
import { icons } from '@/store/components/common/Icons/icons';

interface HeaderNode extends BlockNode {
  props: { headerTitle: string; subTitle?: string };
}

/** The bar of a screen that isn't a home: where the customer is, and the way back. */
export function HeaderCustom({ props: { headerTitle, subTitle } }: HeaderNode) {
  const navigation = useNavigation();
  const { Navigation } = useCommons();
  const { BackIcon } = icons;
  return (
    <View style={styles.bar}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Volver"
        style={({ pressed }) => [styles.back, pressed && styles.pressed]}
        // Whoever came by a link has nothing behind them.
        onPress={() => (navigation.canGoBack() ? navigation.goBack() : Navigation.linkTo('/home'))}
      >
        <BackIcon color="#1D1D1B" />
      </Pressable>
      <View style={styles.texts}>
        <Text style={styles.title} numberOfLines={1} accessibilityRole="header">
          {headerTitle}
        </Text>
        {subTitle && (
          <Text style={styles.subTitle} numberOfLines={1}>
            {subTitle}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 4,
    paddingRight: 16,
    borderBottomWidth: 1,
    borderBottomColor: '#E5E5E5',
    backgroundColor: '#fff',
  },
  back: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  texts: { flex: 1 },
  title: { fontFamily: 'Montserrat-Bold', fontSize: 18, color: '#1D1D1B' },
  subTitle: { fontFamily: 'Montserrat-Medium', fontSize: 12, color: '#595959' },
});
