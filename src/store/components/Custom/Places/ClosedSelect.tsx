import { View } from 'react-native';

import { takeFocus } from '@/device/keyboardFocus';
import type { Sheet } from '@/framework/documents';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, Text } from '@/store/components/common/primitives';

interface ClosedSelectProps {
  /** Names the field for a screen reader. */
  label: string;
  value: string;
  placeholder?: string;
  disabled?: boolean;
  /** The list stands open below it. */
  isOpen?: boolean;
  /** Its list has just been closed. */
  wasOpen?: boolean;
  style: Sheet;
  onPress: () => void;
}

/** A field that shows a choice. A press opens the list to choose from. */
export function ClosedSelect(props: ClosedSelectProps) {
  const { label, value, placeholder = 'Selecciona una opción', disabled, style, onPress } = props;
  const { isOpen = false, wasOpen } = props;
  return (
    <Button
      ref={wasOpen ? takeFocus : undefined}
      style={[disabled && { opacity: 0.5 }, style.containerSelect]}
      accessibilityLabel={`${label}: ${value || placeholder}`}
      aria-expanded={isOpen}
      disabled={disabled}
      onPress={onPress}
    >
      <Text style={[style.inputSearchDropdown, !value && style.addressFieldPlaceholder]}>
        {value || placeholder}
      </Text>
      <View style={style.iconWrapper}>
        <icons.ArrowDownAddress />
      </View>
    </Button>
  );
}
