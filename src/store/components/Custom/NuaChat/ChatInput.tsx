import { ActivityIndicator, View } from 'react-native';
import { useStore } from 'zustand';

import { useStyles } from '@/framework/styles/useStyles';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, Input } from '@/store/components/common/primitives';
import { colours } from '@/theme/looks';

import type { Talk } from './useTalk';

interface ChatInputProps {
  talk: Talk;
  /** Whether an answer is still to come: until then nothing else is asked. */
  isAnswering: boolean;
}

/**
 * The field for the customer's words. What is typed lies here alone, so that a long conversation isn't drawn anew at
 * each letter.
 */
export function ChatInput({ talk, isAnswering }: ChatInputProps) {
  const { draft, isSending } = talk;
  const sheet = useStyles('nua-chat');
  const text = useStore(draft);
  return (
    <View style={sheet.inputContainer}>
      <Input
        componentRef={talk.input}
        styles={sheet.input}
        value={text}
        onChangeText={(typed) => draft.setState(typed)}
        placeholder="Escribe aquí"
        placeholderTextColor="#7E7E7E"
        accessibilityLabel="Escribe aquí"
        // A phone's key puts the keyboard away. In a browser, which knows only the second name, the focus stays.
        submitBehavior="blurAndSubmit"
        blurOnSubmit={false}
      />
      <Button
        style={sheet.sendButton}
        accessibilityLabel="Enviar"
        disabled={isAnswering || isSending}
        onPress={talk.sendMessageBot}
      >
        {isSending ? (
          <ActivityIndicator color={colours.choice} accessibilityLabel="Enviando" />
        ) : (
          <icons.ArrowSendIcon color={isAnswering ? '#BDBDBD' : '#005ca9'} />
        )}
      </Button>
    </View>
  );
}
