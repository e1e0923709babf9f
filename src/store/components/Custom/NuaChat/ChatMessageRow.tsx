import { memo } from 'react';
import { View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import type { ChatMessage } from '@/state/chat/types';
import { Text } from '@/store/components/common/primitives';

import { ChatCalification, type ChatCalificationProps } from './ChatCalification';
import { ChatProductSlot, type ChatProductSlotProps } from './ChatProductSlot';
import { NuaPicture } from './NuaPicture';

export interface ChatMessageRowProps {
  message: ChatMessage;
  imageAvatar: string;
  /** Whether it is the newest message, which is read out. */
  isNewest: boolean;
  /** What the products need that the message names. */
  suggestions?: Omit<ChatProductSlotProps, 'messageKey' | 'productIds'>;
  /** What the marks need that the message asks for. */
  rating?: Omit<ChatCalificationProps, 'califications'>;
}

/** One thing that was said, with the products and the marks that belong to it. */
export const ChatMessageRow = memo(function ChatMessageRow(props: ChatMessageRowProps) {
  const { message, imageAvatar, isNewest, suggestions, rating } = props;
  const { text, productIds = [], califications = [] } = message;
  const sheet = useStyles('nua-chat');
  if (message.sender === 'user') {
    return (
      <View style={sheet.userMessageContainer}>
        <View style={sheet.userBubble}>
          <Text style={sheet.userMessageText}>{text}</Text>
        </View>
      </View>
    );
  }
  return (
    <>
      {text !== '' && (
        <View style={sheet.botMessageContainer}>
          <View style={sheet.avatarImage}>
            <NuaPicture src={imageAvatar} style={sheet.imageStyles} />
          </View>
          <View style={sheet.botBubble}>
            <Text
              style={sheet.botMessageText}
              accessibilityLiveRegion={isNewest ? 'polite' : undefined}
            >
              {text}
            </Text>
          </View>
        </View>
      )}
      {suggestions && (
        <View style={sheet.underMessage}>
          <ChatProductSlot {...suggestions} messageKey={message.key} productIds={productIds} />
        </View>
      )}
      {rating && (
        <View style={sheet.underMessage}>
          <ChatCalification {...rating} califications={califications} />
        </View>
      )}
    </>
  );
});
