import type { ReactElement } from 'react';
import { View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { Sheet } from '@/framework/documents';
import { Button, Text } from '@/store/components/common/primitives';

import { useIsCompact } from './useIsCompact';

export interface CardProfileProps {
  title: string;
  /** The path that it opens. */
  link: string;
  icon?: ReactElement;
  styles: Sheet;
  /** Has the address screen open with the saved addresses, not with the form for a new one. */
  changeAddressMachine?: boolean;
  /** Marks the entry as new. */
  tagMenuItem?: boolean;
}

/** An entry of the account, which leads to a screen. */
export function CardProfile({ title, link, icon, styles, ...props }: CardProfileProps) {
  const { Navigation, StateMachine } = useCommons();
  const isCompact = useIsCompact();

  function open() {
    const { selectedView, idCart } = StateMachine.getData('geoManager')?.context ?? {};
    if (props.changeAddressMachine && (selectedView !== 'domicile' || !idCart)) {
      StateMachine.send('geoManager', 'REGISTERED-ADDRESS');
    }
    Navigation.linkTo(link);
  }

  return (
    <Button
      style={[styles.containerGlocalCard, isCompact && styles.containerGlocalCardMin]}
      activeOpacity={0.7}
      accessibilityRole="link"
      onPress={open}
    >
      <View style={styles.containerItemCard}>
        {icon}
        <Text style={[styles.titleCard, isCompact && styles.titleCardMin]}>{title}</Text>
        {props.tagMenuItem && (
          <View style={styles.tagContainer}>
            <Text style={styles.textTag}>Nuevo</Text>
          </View>
        )}
      </View>
    </Button>
  );
}
