/*
 * Opens a chat sheet on made-up conversations of different lengths and states. A factory turns a
 * length and some overrides into a component that keeps the sheet's mode and messages itself.
 * Sending adds the user's text to those messages, unless the piece shows a trouble, and resetting
 * empties them.
 */
import { useState } from 'react';

import { assetPicture } from '@/content/pictures';
import type { ChatMessage, Conversation, SheetMode } from '@/state/chat/types';
import { ActionSheetNUA } from '@/store/components/Custom/NuaChat/ActionSheetNUA';
import { Button, Text } from '@/store/components/common/primitives';
import { mainButton, mainButtonText } from '@/theme/looks';

import type { Section } from '../Section';

/**
 * The bot speaks at even places and the user at odd ones. Keep the number of texts even, or
 * repeated texts change speaker when the list wraps round.
 */
const said = [
  '¡Hola! Soy Nua. Cuéntame qué necesitas y lo buscamos juntos.',
  'Algo para el desayuno',
  'Claro que sí. ¿Prefieres algo dulce o salado, y para cuántas personas es?',
  'Para cinco personas. Mi hija no come huevo, mi suegra no puede con el azúcar, y a los demás les gusta todo, sobre todo el pan recién hecho.',
  'Con eso me basta: arepas, queso campesino y fruta les van bien a todos. ¿Quieres que también busque café?',
  'Sí, del molido. Y algo para endulzarlo que no sea azúcar.',
];

/**
 * Longer talks reuse the texts: index 6 takes said[0] again, and as 6 is even it is still the
 * bot's. Length 0 gives an empty conversation.
 */
const talk = (length: number): ChatMessage[] =>
  Array.from({ length }, (_, index) => ({
    key: String(index),
    sender: index % 2 ? 'user' : 'bot',
    text: said[index % said.length]!,
  }));

/** A conversation that answers nothing. What is written into it stands there. */
const talking = (length: number, state: Partial<Conversation> = {}) =>
  function Sheet() {
    const [mode, setMode] = useState<SheetMode>(null);
    // The function form makes talk run for the first render only, which matters with two hundred
    // messages.
    const [messages, setMessages] = useState(() => talk(length));
    return (
      <>
        <Button style={mainButton} onPress={() => setMode('nua')}>
          <Text style={mainButtonText}>Abrir</Text>
        </Button>
        <ActionSheetNUA
          showActionSheetNUA={mode}
          setShowActionSheetNUA={setMode}
          imageAvatar={assetPicture('nua')}
          messages={messages}
          isConnected
          isHistoryLoaded
          hasHistory
          botTyping={false}
          statusMessage=""
          sendMessage={async ({ value: text }) => {
            // Nothing is added when the piece has a trouble; false tells the sheet that the
            // message did not go.
            if (state.trouble) return false;
            // Keys go on from the length: five messages hold '0' to '4', so the next is '5'. This
            // stays unique because messages are only appended or all cleared.
            setMessages([...messages, { key: String(messages.length), sender: 'user', text }]);
            return true;
          }}
          resetChat={() => setMessages([])}
          userId="1"
          geoCoordinates="-75.57,6.25"
          country="COL"
          postalCode="050001"
          isLoggedIn
          {...state}
        />
      </>
    );
  };

/**
 * Each piece's overrides are spread last on the sheet, so they win over its defaults, such as
 * isHistoryLoaded. The length also decides who spoke last: four messages end with the user, five
 * with the bot.
 */
export const conversation: Section = {
  title: 'Conversación con Nua',
  pieces: {
    'ActionSheetNUA, mientras carga': talking(0, { isHistoryLoaded: false }),
    'ActionSheetNUA, cinco mensajes': talking(5),
    'ActionSheetNUA, doscientos mensajes': talking(200),
    'ActionSheetNUA, escribiendo': talking(4, { botTyping: true }),
    'ActionSheetNUA, con lo que está haciendo': talking(2, {
      botTyping: true,
      statusMessage: 'Buscando arepas, quesos y frutas que haya en tu zona…',
    }),
    'ActionSheetNUA, sin enviar': talking(3, { trouble: 'unsent' }),
    'ActionSheetNUA, sin respuesta': talking(4, { trouble: 'unanswered' }),
  },
};
