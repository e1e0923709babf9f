import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { Button, Text } from '@/store/components/common/primitives';

interface MenuLineProps {
  title: string;
  icon: ReactNode;
  /** Says what a press does: opens a section, closes it, or leads elsewhere. */
  end?: ReactNode;
  styles: Sheet;
  style?: StyleProp<ViewStyle>;
  /** Greyed: it is for members of the loyalty programme. */
  isInert?: boolean;
  /** Whether the section that the line folds out is open. */
  isOpen?: boolean;
  onPress?: () => void;
}

/** A heading of the account menu. */
export const MenuLine = ({ title, icon, end, styles, isInert, ...props }: MenuLineProps) => (
  <Button
    style={props.style ?? styles.accordContainer}
    disabled={isInert}
    aria-expanded={props.isOpen}
    onPress={props.onPress}
  >
    <View style={styles.iconContainer}>{icon}</View>
    <View style={styles.accordHeader}>
      <Text style={[styles.accordTitle, isInert && { color: '#A7A7A7' }]}>{title}</Text>
      <View style={styles.iconProfileContainer}>{end}</View>
    </View>
  </Button>
);
