import { useNavigationState } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import { useIsSignedIn } from '@/framework/navigation/useIsSignedIn';
import { icons } from '@/store/components/common/Icons/icons';

/** The tab of the customer's lists. Only who is signed in has any. */
export function TabBarMyListsCustom({ fillColor = true }: { fillColor?: boolean }) {
  const { Navigation } = useCommons();
  const isSignedIn = useIsSignedIn();
  const isCurrent = useNavigationState((state) => state.routes[state.index]?.name === 'lists');

  const isActive = isSignedIn && isCurrent;
  const color = !isSignedIn ? '#D1D1D1' : isCurrent ? '#005CA9' : '#757575';
  const fill = isActive && fillColor ? '#005CA9' : isSignedIn ? '#757575' : undefined;
  const { ListIcon } = icons;
  return (
    <Pressable
      accessibilityRole="tab"
      aria-selected={isActive}
      disabled={!isSignedIn}
      style={styles.tab}
      onPress={() => Navigation.linkTo('/home/lists')}
    >
      <View style={styles.icon}>
        <ListIcon color={color} fill={fill} />
      </View>
      <Text
        maxFontSizeMultiplier={1.2}
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[styles.label, isActive && styles.activeLabel, { color }]}
      >
        Mis listas
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 5 },
  icon: {
    width: 32,
    height: 32,
    // On one line with the icons that the bar draws itself.
    marginTop: -2,
    marginBottom: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // As large as the labels that the bar draws itself.
  label: { fontFamily: 'Montserrat-SemiBold', fontSize: 10, textAlign: 'center' },
  activeLabel: { fontFamily: 'Montserrat-ExtraBold' },
});
