import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { TouchableOpacity } from '@/device/touchable';
import { isAddress, openAddress } from '@/framework/links/openAddress';
import { useLinkTo } from '@/framework/navigation/useLinkTo';
import { useModalOperations } from '@/framework/screens/UIProvider';
import { activeHome } from '@/state/store/activeSalesChannel';

import { Text } from './Text';

interface LinkProps {
  /** A path of the app, "goBack", or an address for the system. Without one the link leads home. */
  href?: string;
  /** Has the system open the link whatever it looks like. */
  external_url?: boolean;
  /** A path of the app that takes the place of the whole history. */
  resetAndRedirectTo?: Parameters<NavigationProp<ParamListBase>['reset']>[0];
  /** Draws the link as a text in the place of its children. */
  text?: string;
  style?: { text?: StyleProp<TextStyle>; container?: StyleProp<ViewStyle> };
  /** The link's opacity while it is pressed. */
  activeOpacity?: number;
  accessibilityLabel?: string;
  children?: ReactNode;
}

export function Link({ text, style, activeOpacity, children, ...target }: LinkProps) {
  const follow = useFollow(target);
  const { accessibilityLabel } = target;
  if (text) {
    return (
      <Text
        style={style?.text}
        accessibilityRole="link"
        accessibilityLabel={accessibilityLabel}
        onPress={follow}
      >
        {text}
      </Text>
    );
  }
  return (
    <TouchableOpacity
      style={style?.container}
      activeOpacity={activeOpacity || 0.5}
      accessibilityRole="link"
      accessibilityLabel={accessibilityLabel}
      onPress={follow}
    >
      {children}
    </TouchableOpacity>
  );
}

function useFollow({ href, external_url, resetAndRedirectTo }: LinkProps): () => void {
  const { closeModal } = useModalOperations();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const linkTo = useLinkTo();

  return () => {
    closeModal?.();
    if (external_url || isAddress(href ?? '')) {
      openAddress(href ?? '').catch((error) => console.warn('Error al abrir la URL: ', error));
    } else if (resetAndRedirectTo) navigation.reset(resetAndRedirectTo);
    else if (href === 'goBack') navigation.goBack();
    else linkTo(href || activeHome());
  };
}
