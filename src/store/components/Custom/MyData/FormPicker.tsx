import { useRef } from 'react';
import { View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import type { FieldName } from '@/state/myData/UserFormData';

import { Dropdown } from '../Places/Dropdown';
import { useForm } from './FormProvider';
import { formStyles } from './formStyles';

interface FormPickerProps {
  name: FieldName;
  label: string;
  options: readonly string[];
  /** How the stored value reads. */
  value: string;
  isRequired?: boolean;
  disabled?: boolean;
}

/** A field that grows by more than this has unfolded its list. */
const listHeight = 40;

/** One of many options, whose list unfolds below the field. */
export function FormPicker({ name, disabled, ...props }: FormPickerProps) {
  const sheet = useStyles('default-register-address');
  const { editableInputs, handleInputChange, sight } = useForm();
  const height = useRef(Infinity);
  const isLocked = editableInputs[name] === false;
  const box = [formStyles.box, isLocked && formStyles.lockedBox];

  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => {
        sight.onPlace(name, layout.y);
        if (layout.height > height.current + listHeight) {
          // The list can be searched, so the keyboard may open.
          sight.onFocus(name);
          sight.show(name);
        }
        height.current = layout.height;
      }}
    >
      <Dropdown
        name={name}
        disabled={disabled ?? isLocked}
        style={{
          ...sheet,
          addressFieldText: formStyles.label,
          containerSelect: [box, { marginBottom: 20 }],
          ...(isLocked && {
            inputSearchDropdown: [sheet.inputSearchDropdown, formStyles.lockedText],
            iconWrapper: { display: 'none' },
          }),
        }}
        onChange={(option) => handleInputChange(name, option)}
        {...props}
      />
    </View>
  );
}
