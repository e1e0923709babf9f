/*
 * Draws a labelled text input with an optional leading icon and, for passwords, an eye that masks
 * or shows the text. Focus and masking are kept here, while value and validity come from the form
 * through the props. Together they choose the border's colour, and the kind of field decides how
 * far the keyboard may alter what is typed.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useStyleguide } from '@/framework/styles/StyleguideProvider';
import { useStyles } from '@/framework/styles/useStyles';

import { icons } from '../Icons/icons';
import { Text } from '../primitives';
import type { InputProps } from '../primitives/Input';

import type { InputVariantProps } from './InputVariantProps';
import { PasswordEye } from './PasswordEye';
import { VariantInput } from './VariantInput';

interface DefaultTextInputProps
  extends
    InputVariantProps,
    Pick<InputProps, 'placeholderTextColor' | 'editable' | 'keyboardType' | 'autoComplete'> {
  isPassword?: boolean;
  /** "email" or "lock". */
  iconName?: string;
  /** The text inside the empty input. */
  backText?: string;
}

const leadingIcons = new Map([
  ['email', <icons.EmailIcon key="email" />],
  ['lock', <icons.LockIcon key="lock" />],
]);

/** A text in a box that shows by its border how it stands. A password can be looked at. */
export function DefaultTextInput(props: DefaultTextInputProps) {
  const { placeholder, styles, isInvalid, value, isPassword = false } = props;
  const { keyboardType, autoComplete } = props;
  const [isFocused, setFocused] = useState(false);
  // `isPassword` sets just the initial state; from then on the eye decides.
  const [isMasked, setMasked] = useState(isPassword);
  const sheet = useStyles('default-input-with-icon');
  const { palette } = useStyleguide().theme;

  // The order matters: an invalid field shows the error colour even when filled or focused, and a
  // filled one shows success even while focused. The primary colour is thus for a focused field
  // that is still empty, and `undefined` leaves the border to the sheets.
  const borderColor = isInvalid
    ? palette.error.main
    : value
      ? palette.success.main
      : isFocused
        ? palette.primary.main
        : undefined;
  // A name that isn't in the map gives no icon, and its box is left out as well.
  const leadingIcon = leadingIcons.get(props.iconName ?? '');
  const isVerbatim = isPassword || keyboardType === 'email-address';
  // Matches `given-name` or `family-name`, but not plain `name` or `username`. Such fields get
  // capitalised words and no correction.
  const isName = !!autoComplete?.endsWith('-name');

  return (
    <View style={styles.container}>
      <Text style={styles.placeholder}>{placeholder}</Text>
      <View
        style={[
          styles.inputContainer,
          borderColor && { borderColor },
          sheet.withPasswordInputContainerStyles,
        ]}
      >
        {leadingIcon && (
          <View style={[sheet.InputIconContainer, { backgroundColor: 'red' }]}>{leadingIcon}</View>
        )}
        <VariantInput
          field={props}
          styles={[styles.input, sheet.withPasswordInput]}
          onFocus={() => setFocused(true)}
          onBlur={() => {
            setFocused(false);
            // Passes the blur on, so that the form hears of it besides the border.
            props.onBlur?.();
          }}
          showPassword={isMasked}
          editable={props.editable}
          placeholder={props.backText}
          placeholderTextColor={props.placeholderTextColor ?? '#000'}
          keyboardType={keyboardType}
          // A shown password is a plain text to the keyboard, which would mend and remember it.
          autoCapitalize={isVerbatim ? 'none' : isName ? 'words' : undefined}
          autoCorrect={!isVerbatim && !isName}
          autoComplete={autoComplete}
        />
        {isPassword && <PasswordEye isMasked={isMasked} setMasked={setMasked} />}
      </View>
    </View>
  );
}
