import { StyleSheet, View } from 'react-native';

import type { BlockNode } from '@/framework/documents';
import { useDeepLinkHandler } from '@/framework/links/useDeepLinkHandler';
import { useStyles } from '@/framework/styles/useStyles';
import { Logo } from '@/store/components/common/Icons/Logo';
import { Text } from '@/store/components/common/primitives';
import theme from '@/theme';

import { useFirebaseDeepLink } from '../PushMessages/useFirebaseDeepLink';
import { SearchInputComponent } from '../SearchInput/SearchInputComponent';
import { AddressLine } from './AddressLine';

interface HeaderNode extends BlockNode {
  props: { style?: string };
}

/** The bar above the home. It also opens what links and tapped push messages name. */
export function Header({ props }: HeaderNode) {
  const sheet = useStyles(props.style);
  const { getRouteFirebaseDeepLink, cover } = useFirebaseDeepLink();
  useDeepLinkHandler({ getRouteFirebaseDeepLink });

  return (
    <>
      <View style={[styles.store, { backgroundColor: sheet.container?.backgroundColor }]}>
        <Logo width={24} height={24} />
        <Text style={styles.name} accessibilityRole="header">
          norvanta
        </Text>
      </View>
      <View style={[sheet.container, styles.search]}>
        <SearchInputComponent props={search} />
      </View>
      <AddressLine sheet={sheet} />
      {cover}
    </>
  );
}

const search = {
  style: 'header-search',
  text: 'Encuentra todo lo que necesitas',
  redirectTo: '/plp-search/?term={term}',
  iconCart: true,
};

const styles = StyleSheet.create({
  store: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingTop: 6,
    paddingHorizontal: 16,
  },
  name: {
    fontFamily: theme.fonts.primary.extraBold,
    fontSize: theme.fontSize[5],
    letterSpacing: -0.5,
    color: '#fff',
  },
  search: { height: 60, paddingLeft: 2, paddingRight: 12 },
});
