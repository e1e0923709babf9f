import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { View } from 'react-native';

import { useSpoken } from '@/device/speech/useSpoken';
import { useStyles } from '@/framework/styles/useStyles';
import type { ChatMessage, Conversation } from '@/state/chat/types';
import { List } from '@/store/components/common/List/List';
import { GreyShapes } from '@/store/components/common/Loading/GreyShapes';
import { Button, Text } from '@/store/components/common/primitives';

import { ChatMessageRow, type ChatMessageRowProps } from './ChatMessageRow';
import { useNewest } from './useNewest';
import { WaitingRow } from './WaitingRow';

export interface ChatMessagesProps
  extends
    Pick<
      Conversation,
      'messages' | 'isConnected' | 'isHistoryLoaded' | 'botTyping' | 'statusMessage' | 'trouble'
    >,
    Required<Pick<ChatMessageRowProps, 'suggestions' | 'rating' | 'imageAvatar'>> {
  hasHistory: boolean;
  /** The customer has given their mark, and may add a comment under it. */
  isFinished: boolean;
}

/** Stands for the answer that is still to come. */
const answerToCome: ChatMessage = { key: 'answerToCome', sender: 'bot', text: '' };

/** The conversation so far, with the newest in sight. */
export function ChatMessages(props: ChatMessagesProps) {
  const { messages, hasHistory, isHistoryLoaded, trouble, botTyping, statusMessage } = props;
  const { imageAvatar, suggestions, rating, isFinished } = props;
  const sheet = useStyles('nua-chat');
  const isWaiting = botTyping || statusMessage !== '';
  const rows = useMemo(() => {
    const shown = hasHistory && isGreeting(messages[0]) ? messages.slice(1) : messages;
    return isWaiting ? [...shown, answerToCome] : shown;
  }, [messages, hasHistory, isWaiting]);
  const said = rows.findLast((row) => row !== answerToCome);
  // Not in its row, which comes anew when the list is scrolled.
  useSpoken(said?.sender === 'bot' && said.text, true);
  const { list, hasNews, showNewest, scrollToBottom, onScroll } = useNewest(rows, said);
  const [estimate, setEstimate] = useState<number>();
  // Rows of an earlier conversation are high with products. With a low guess twice as many would be mounted.
  if (estimate === undefined && rows.length > 0) setEstimate(rows.length > 10 ? 150 : 48);
  const showComment = useEffectEvent(scrollToBottom);
  useEffect(() => {
    if (isFinished) showComment();
  }, [isFinished]);

  if (rows.length === 0) {
    // Once there is a connection the greeting goes out, and the first answer comes at once.
    const isReady = props.isConnected && isHistoryLoaded;
    return isReady || trouble ? <View style={sheet.list} /> : <Loading />;
  }
  return (
    <>
      <List
        style={sheet.list}
        ref={list}
        data={rows}
        extraData={[said, suggestions, rating, statusMessage]}
        keyExtractor={({ key }) => key}
        // New rows are guessed to be as high as those of the same sender. A wrong guess ends the scrolling too early.
        getItemType={({ sender }) => sender}
        estimatedItemSize={estimate}
        renderItem={({ item }) =>
          item === answerToCome ? (
            <WaitingRow note={statusMessage} hasAnswered={said?.sender === 'bot'} />
          ) : (
            <ChatMessageRow
              message={item}
              imageAvatar={imageAvatar}
              isNewest={item === said}
              suggestions={item.productIds?.length ? suggestions : undefined}
              rating={item.califications?.length ? rating : undefined}
            />
          )
        }
        initialScrollAtEnd
        // Keeps the end in sight when the keyboard opens.
        maintainScrollAtEnd={{ on: { layout: true } }}
        // Keeps the rows in their place when the history is put above them.
        maintainVisibleContentPosition={{ data: true, size: true }}
        onScroll={onScroll}
        contentContainerStyle={sheet.messages}
        keyboardShouldPersistTaps="handled"
      />
      {hasNews && (
        <Button style={sheet.newsButton} onPress={showNewest}>
          <Text style={sheet.newsText}>Ver mensaje nuevo</Text>
        </Button>
      )}
    </>
  );
}

const isGreeting = (message?: ChatMessage) =>
  message?.sender === 'user' && message.text.trim().toLowerCase() === 'hola';

function Loading() {
  const sheet = useStyles('nua-chat');
  return (
    <GreyShapes style={[sheet.list, sheet.messages]}>
      <View style={[sheet.greyBubble, { width: '70%' }]} />
      <View style={[sheet.greyBubble, sheet.greyAnswer]} />
      <View style={[sheet.greyBubble, { width: '60%' }]} />
    </GreyShapes>
  );
}
