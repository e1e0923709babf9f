import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import {
  Keyboard,
  Pressable,
  type StyleProp,
  type TextInput,
  type TextStyle,
  View,
  ViewStyle,
} from 'react-native';

import { frameless } from '@/theme/looks';

import { Input } from './Input';
import { Text } from './Text';

export interface CodeProps {
  /** The digits typed so far. */
  code: string;
  setCode: (code: string) => void;
  maximumLength: number;
  /** Hears whether the code is complete, and `false` when the boxes leave the screen. */
  setIsPinReady: (isReady: boolean) => void;
  /** The input, so that a form can focus it. */
  componentRef?: Ref<TextInput>;
}

interface CodeBoxesProps extends CodeProps {
  styles: {
    container?: StyleProp<ViewStyle>;
    row?: StyleProp<ViewStyle>;
    box?: StyleProp<ViewStyle>;
    /** The box that the next digit goes into. */
    focusedBox?: StyleProp<ViewStyle>;
    digit?: StyleProp<TextStyle>;
    input?: StyleProp<TextStyle>;
  };
}

/** A box for each digit of a code. What is typed goes into an input that lies unseen beneath them. */
export function CodeBoxes({ code, setCode, maximumLength, styles, ...props }: CodeBoxesProps) {
  const input = useRef<TextInput>(null);
  useImperativeHandle(props.componentRef, () => input.current!);
  const [isActive, setActive] = useState(false);
  const focused = isActive ? Math.min(code.length, maximumLength - 1) : -1;

  const isReady = code.length === maximumLength;
  const tell = useEffectEvent(props.setIsPinReady);
  useEffect(() => tell(isReady), [code, isReady]);
  useEffect(() => () => tell(false), []);

  return (
    <View style={styles.container}>
      <Pressable
        style={styles.row}
        // Screen readers and keyboards find the input itself.
        accessible={false}
        tabIndex={-1}
        onPress={() => {
          setActive(true);
          // Android's back button closes the keyboard and leaves the focus, which then can't be given again.
          if (!Keyboard.isVisible()) input.current?.blur();
          input.current?.focus();
        }}
      >
        {Array.from({ length: maximumLength }, (_, place) => (
          <View key={place} style={place === focused ? styles.focusedBox : styles.box}>
            <Text style={styles.digit}>{code[place]}</Text>
          </View>
        ))}
      </Pressable>
      <Input
        componentRef={input}
        styles={[hidden, styles.input]}
        accessibilityLabel={`Código de ${maximumLength} dígitos`}
        value={code}
        onChangeText={setCode}
        maxLength={maximumLength}
        keyboardType="numeric"
        autoComplete="one-time-code"
        onFocus={() => setActive(true)}
        onBlur={() => setActive(false)}
      />
    </View>
  );
}

// Not quite transparent: the screen readers of phones pass over what is.
const hidden = {
  position: 'absolute',
  inset: 0,
  zIndex: -1,
  opacity: 0.02,
  color: 'transparent',
  ...frameless,
} as const;
