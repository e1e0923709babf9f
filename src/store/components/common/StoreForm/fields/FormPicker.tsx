import { useEffect, useState } from 'react';
import { useController, useFormContext } from 'react-hook-form';
import { type ColorValue, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode } from '@/framework/documents';
import { useStyleguide } from '@/framework/styles/StyleguideProvider';
import { useStyles } from '@/framework/styles/useStyles';
import type { AuthenticationContext } from '@/state/machines/authentication/definition';
import { colours } from '@/theme/looks';

import { icons } from '../../Icons/icons';
import type { PickerItem } from '../../Picker/ChoiceSheet';
import { Picker } from '../../Picker/Picker';
import { Text } from '../../primitives';

interface FormPickerNode extends BlockNode {
  props: {
    name: string;
    placeholder?: string;
    style?: string;
    /** Texts, or records where what the customer reads isn't the value. */
    options?: (string | PickerItem)[];
    /** Chosen for whoever has no document type yet. */
    defaultValue?: string;
    iconColor?: ColorValue;
  };
}

/** The choice of a document type. It begins with the customer's own. */
export function FormPicker({ props }: FormPickerNode) {
  const { name, placeholder, options = [], defaultValue, iconColor = colours.text } = props;
  const styles = useStyles(props.style);
  const { palette } = useStyleguide().theme;
  const { StateMachine } = useCommons();
  const { setValue } = useFormContext();
  const { field, fieldState } = useController({ name });
  const [choice, setChoice] = useState(
    () => documentTypeOf(StateMachine.getData('authentication')?.context) ?? defaultValue,
  );
  useEffect(() => setValue(name, choice), [setValue, name, choice]);

  return (
    <View style={styles.containerPicker}>
      <Text style={styles.placeholder}>{placeholder}</Text>
      <View
        style={[styles.inputContainer, fieldState.invalid && { borderColor: palette.error.main }]}
      >
        <Picker
          componentRef={field.ref}
          style={styles.input}
          label={placeholder}
          items={options.map((option) =>
            typeof option === 'string' ? { value: option, label: option } : option,
          )}
          value={choice}
          markColor={palette.primary.button}
          isInvalid={fieldState.invalid}
          onPick={({ value }) => setChoice(value)}
        />
      </View>
      <View style={styles.containerIcon} pointerEvents="none">
        <icons.ArrowDown color={iconColor} />
      </View>
    </View>
  );
}

/** The profile keeps a list with one type; other senders leave out the list. */
const documentTypeOf = (context?: AuthenticationContext): string | undefined =>
  [context?.user?.customFieldsDocumentType].flat()[0]?.value;
