import { Modal, StyleSheet, Text, View } from 'react-native';

import { useDeepLinkHandler } from '@/framework/links/useDeepLinkHandler';
import { Logo } from '@/store/components/common/Icons/Logo';
import { LoadingWithLogo } from '@/store/components/common/Loading/LoadingWithLogo';

import { useFirebaseDeepLink } from '../PushMessages/useFirebaseDeepLink';

/** The bar above the home. It also opens what links and tapped push messages name. */
export function Header() {
  const { getRouteFirebaseDeepLink, isLoading } = useFirebaseDeepLink();
  useDeepLinkHandler({ getRouteFirebaseDeepLink });

  return (
    <View style={styles.bar}>
      <Logo width={32} height={32} color="#E30613" />
      <Text style={styles.name} accessibilityRole="header">
        norvanta
      </Text>
      <Modal visible={isLoading} transparent statusBarTranslucent>
        <LoadingWithLogo />
      </Modal>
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
