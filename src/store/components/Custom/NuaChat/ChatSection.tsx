/*
 * Lays out the conversation from top to bottom: header, messages, trouble, quick options and
 * input. The height measured on layout decides between a full and a tight form, and the tight one
 * drops the description and the quick options. One Talk serves both the quick options and the
 * input, so both work on the same state of sending. Messages and trouble come from the parent
 * through the props.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import type { ChatTrouble } from '@/state/chat/types';
import { icons } from '@/store/components/common/Icons/icons';
import { DividerLine } from '@/store/components/common/Layout/DividerLine';
import { FootRoom } from '@/store/components/common/Layout/FootRoom';
import { Button, LiveText, Text } from '@/store/components/common/primitives';

import { ChatInput } from './ChatInput';
import { ChatMessages, type ChatMessagesProps } from './ChatMessages';
import { NuaPicture } from './NuaPicture';
import type { Talk } from './useTalk';

/**
 * Extends the props of ChatMessages because they are passed on to it whole. The trouble, the
 * avatar and botTyping are read here as well.
 */
interface ChatSectionProps extends ChatMessagesProps {
  talk: Talk;
  onClose: () => void;
}

/**
 * Each text is label, React key and the message handed to talk.handleQuickOption at once. They
 * must differ from each other, and rewording one also changes what is handed over.
 */
const quickOptions = ['Busco un regalo', 'Me mudo y quiero ayuda'];

/**
 * The Record type makes the compiler ask for a text as soon as ChatTrouble gains a member.
 */
const troubles: Record<ChatTrouble, string> = {
  unsent: 'No pudimos enviarle tu mensaje a Nua. Revisa tu conexión e inténtalo otra vez.',
  unreached: 'No pudimos conectarte con Nua. Escríbele para intentarlo otra vez.',
  unanswered: 'Se perdió la conexión antes de que Nua respondiera. Escríbele otra vez.',
};

/** On a small phone the conversation is lower than this only while the keyboard is open. */
const enough = 400;

/** The conversation, with what leads into it above and what the customer says below. */
export function ChatSection(props: ChatSectionProps) {
  const { talk, trouble, imageAvatar, onClose } = props;
  const sheet = useStyles('nua-chat');
  // Starts as false, so the first render has the full header until the layout is measured. A
  // height of 399 is tight and 400 is not; each new layout decides afresh, so the full form
  // returns when the room does.
  const [isTight, setIsTight] = useState(false);
  return (
    <FootRoom
      style={sheet.secondContainer}
      onLayout={({ nativeEvent }) => setIsTight(nativeEvent.layout.height < enough)}
    >
      <View style={[sheet.contentHeader, isTight && sheet.tightHeader]}>
        <View style={isTight ? sheet.avatarImage : sheet.headerAvatar}>
          <NuaPicture src={imageAvatar} style={sheet.imageStyles} />
        </View>
        <View style={sheet.containerText}>
          <Text style={sheet.titleText} accessibilityRole="header" maxFontSizeMultiplier={1.3}>
            Hola! soy Nua, tu asesor personal inteligente
          </Text>
          {!isTight && (
            <Text style={sheet.descriptionText} maxFontSizeMultiplier={1.3}>
              Aqui estoy para lo que necesites y/o explorar las opciones disponibles
            </Text>
          )}
        </View>
        <Button style={sheet.closeButton} accessibilityLabel="Cerrar" onPress={onClose}>
          <icons.ExitLastCravingIcon />
        </Button>
      </View>
      <DividerLine style="nua-chat" />
      <ChatMessages {...props} />
      {trouble && <LiveText style={sheet.troubleText}>{troubles[trouble]}</LiveText>}
      {talk.hasQuickOptions && !isTight && (
        <View style={sheet.quickOptionsContainer}>
          {quickOptions.map((option) => (
            <Button
              key={option}
              style={sheet.quickOption}
              disabled={talk.isSending}
              onPress={() => talk.handleQuickOption(option)}
            >
              <Text style={sheet.quickOptionText}>{option}</Text>
            </Button>
          ))}
        </View>
      )}
      <ChatInput talk={talk} isAnswering={props.botTyping} />
    </FootRoom>
  );
}
