/*
 * Draws a heading, one text field and a button for naming a list. It holds no state: the name and
 * the message come in as props, and typing and pressing go out through callbacks. While a name is
 * being sent, the field is locked and the button shows that it is loading. The styles are passed
 * on under the key names that StepField and StepButton take.
 */
import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { FormFlow } from '@/store/components/common/FormFlow/FormFlow';
import { Text } from '@/store/components/common/primitives';
import type { InputProps } from '@/store/components/common/primitives/Input';
import { StepButton } from '@/store/components/Custom/SignIn/StepButton';
import { StepField } from '@/store/components/Custom/SignIn/StepField';

export interface NameFormProps extends Pick<
  InputProps,
  'placeholder' | 'maxLength' | 'keyboardType'
> {
  /** "custom-list", or another one with the same keys. */
  sheet: Sheet;
  title: string;
  text: string;
  buttonText: string;
  name: string;
  onChangeName: (name: string) => void;
  /** What is wrong with the name. */
  message?: string;
  /**
   * Blocks the button alone. The field stays editable, so that the name can still be put right.
   */
  isDisabled?: boolean;
  /** The name is being sent. */
  isBusy: boolean;
  /**
   * Gets no name, since the caller already holds it. What it returns is ignored, so a promise will
   * do.
   */
  onSend: () => unknown;
}

/** Asks for a list's name. */
export function NameForm(props: NameFormProps) {
  const { sheet, title, text, buttonText, name, onChangeName, message } = props;
  // The default placeholder stands in when the caller gives none.
  const { placeholder = 'Escribe el nombre de la lista', maxLength, keyboardType } = props;
  return (
    <FormFlow>
      <View style={sheet.containerHeaderCreateList}>
        <Text style={sheet.textHeaderCreateList} accessibilityRole="header">
          {title}
        </Text>
        <Text style={sheet.textAlertCongratsCreateList}>{text}</Text>
      </View>
      <StepField
        sheet={{
          labelText: sheet.labelInputCreateList,
          inputContainer: sheet.containerInputCreateList,
          wrongContainer: sheet.containerInputCreateListWrong,
          input: sheet.inputCreateList,
          textError: sheet.textErrorCreateList,
        }}
        label="Nombre de la lista"
        message={message}
        value={name}
        onChangeText={onChangeName}
        placeholder={placeholder}
        maxLength={maxLength}
        keyboardType={keyboardType}
        editable={!props.isBusy}
      />
      <StepButton
        sheet={{
          button: sheet.buttonSaveCreateList,
          buttonDisabled: sheet.buttonSaveCreateListDisabled,
          textButton: sheet.textButtonSaveCreateList,
          textButtonDisabled: sheet.textDisabledButtonSaveCreateList,
        }}
        text={buttonText}
        disabled={props.isDisabled}
        isLoading={props.isBusy}
        onPress={props.onSend}
      />
    </FormFlow>
  );
}
