/*
 * Draws the picture and the words "Agregar dirección" as one button. It keeps no state: the caller
 * gives the outer style and what a press does, and the sheet supplies the styles of everything
 * inside.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { Button, Text } from '@/store/components/common/primitives';

import { AddAddressPicture } from './pictures';

interface AddAddressButtonProps {
  sheet: Sheet;
  style: StyleProp<ViewStyle>;
  onPress: () => void;
}

export const AddAddressButton = ({ sheet, style, onPress }: AddAddressButtonProps) => (
  <Button style={style} onPress={onPress}>
    <View style={sheet.containerCreateAddressVrumo}>
      <View style={sheet.containerIconCreateAddressVrumo}>
        <AddAddressPicture />
      </View>
      <Text style={sheet.buttonRegisterText}>Agregar dirección</Text>
    </View>
  </Button>
);
