import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { Text } from '@/store/components/common/primitives';

import { Dropdown } from '../Places/Dropdown';
import type { PlacePickers } from './types';

interface PlaceMenuProps {
  name: string;
  options: readonly string[];
  value: string;
  /** Called when the choice is another one. */
  change: (place: string) => void;
  pickers: PlacePickers;
  sheet: Sheet;
}

/** The list of departments or municipalities that takes the place of a form. */
export function PlaceMenu({ name, options, value, change, pickers, sheet }: PlaceMenuProps) {
  return (
    <View style={sheet.contentDepartmentMenu}>
      <Text style={sheet.title} accessibilityRole="header">
        {name}
      </Text>
      <View style={sheet.containerDepartmentMenuTitle}>
        <Text style={sheet.deliveryAddressText}>Selecciona una opción</Text>
      </View>
      <Dropdown
        name={name}
        options={options}
        value={value}
        onChange={(place) => place !== value && change(place)}
        style={sheet}
        {...pickers}
      />
    </View>
  );
}
