import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import { expressStore } from '@/state/store/activeSalesChannel';
import { icons } from '@/store/components/common/Icons/icons';
import { Text } from '@/store/components/common/primitives';
import theme from '@/theme';
import { colours, corners, texts } from '@/theme/looks';

/** Reminds the customer of how many units the express store brings at a time. */
export function VrumoCard({ cartStyles }: { cartStyles?: StyleProp<ViewStyle> }) {
  const limit = expressStore(useCommons().StateMachine)?.limitProducts;
  if (!limit) return null;
  return (
    <View style={cartStyles}>
      <View style={styles.badge}>
        <icons.Cart width={20} height={20} color={colours.ground} />
      </View>
      <Text style={styles.text}>
        {'Recuerda que '}
        <Text style={styles.limit}>{`puedes agregar hasta ${limit} Ítems`}</Text>{' '}
        {' en tus pedidos'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: corners.card,
    backgroundColor: colours.choice,
  },
  text: { ...texts.body, width: '75%' },
  limit: { fontFamily: theme.fonts.primary.extraBold },
});
