/*
 * Draws one sign of a stepper as a button. A `Step` holds what differs by press, namely the
 * handler, the ref and whether it is off, while the stepper around it adds glyph, name and looks.
 */
import type { Ref } from 'react';
import type { StyleProp, TextStyle, View, ViewStyle } from 'react-native';

import { Button, Text } from '@/store/components/common/primitives';

export interface Step {
  ref?: Ref<View>;
  onPress: () => void;
  isDisabled?: boolean;
}

interface StepButtonProps extends Step {
  /**
   * Both dashes are spoken as "Quitar"; only '+' gives "Agregar".
   */
  glyph: '+' | '-' | '–';
  /** The product's name. */
  name?: string;
  style: StyleProp<ViewStyle>;
  glyphStyle: StyleProp<TextStyle>;
}

/** One unit more or less. */
export const StepButton = ({ glyph, name, isDisabled, glyphStyle, ...press }: StepButtonProps) => (
  <Button
    {...press}
    disabled={isDisabled}
    accessibilityLabel={`${glyph === '+' ? 'Agregar' : 'Quitar'} una unidad de ${name}`}
  >
    <Text style={glyphStyle} allowFontScaling={false}>
      {glyph}
    </Text>
  </Button>
);
