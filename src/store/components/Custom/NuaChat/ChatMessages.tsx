import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';

import { prefersLessMotion } from '@/device/motion';
import { useStyles } from '@/framework/styles/useStyles';
import type { ChatMessage, Conversation } from '@/state/chat/types';
import { List, type ListHandle } from '@/store/components/common/List/List';
import { GreyShapes } from '@/store/components/common/Loading/GreyShapes';
import { Button, Text } from '@/store/components/common/primitives';

import { ChatMessageRow, type ChatMessageRowProps } from './ChatMessageRow';
import { WaitingRow } from './WaitingRow';

export interface ChatMessagesProps
  extends
    Pick<Conversation, 'messages' | 'isHistoryLoaded' | 'botTyping' | 'statusMessage' | 'trouble'>,
    Required<Pick<ChatMessageRowProps, 'suggestions' | 'rating' | 'imageAvatar'>> {
  hasHistory: boolean;
  /** The customer has given their mark, and may add a comment under it. */
  isFinished: boolean;
}

/** Stands for the answer that is still to come. */
const answerToCome: ChatMessage = { key: 'answerToCome', sender: 'bot', text: '' };

/** What was said, with the newest in sight. */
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
  const { list, hasNews, scrollToBottom, onScroll } = useNewest(rows, said);
  const showComment = useEffectEvent(scrollToBottom);
  useEffect(() => {
    if (isFinished) showComment();
  }, [isFinished]);

  if (rows.length === 0)
    return isHistoryLoaded || trouble ? <View style={sheet.list} /> : <Loading />;
  return (
    <View style={sheet.list}>
      <List
        ref={list}
        data={rows}
        extraData={[said, suggestions, rating, statusMessage]}
        keyExtractor={({ key }) => key}
        renderItem={({ item }) =>
          item === answerToCome ? (
            <WaitingRow note={statusMessage} />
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
        // The keyboard takes room from below.
        maintainScrollAtEnd={{ on: { layout: true } }}
        // What was said earlier may come later, and stands above.
        maintainVisibleContentPosition={{ data: true, size: true }}
        onScroll={onScroll}
        contentContainerStyle={sheet.messages}
        keyboardShouldPersistTaps="handled"
      />
      {hasNews && (
        <Button style={sheet.newsButton} onPress={scrollToBottom}>
          <Text style={sheet.newsText}>Ver mensaje nuevo</Text>
        </Button>
      )}
    </View>
  );
}

const isGreeting = (message?: ChatMessage) =>
  message?.sender === 'user' && message.text.trim().toLowerCase() === 'hola';

/** So close to the end nobody has scrolled up to read. */
const close = 64;

/**
 * Brings each new row into sight, a long one with its beginning. Who has scrolled up to read stays there, and is told;
 * what they say themselves always shows.
 */
function useNewest(rows: ChatMessage[], said?: ChatMessage) {
  const list = useRef<ListHandle>(null);
  const isMoving = useRef(false);
  /** What was the newest when the customer left the end. */
  const [leftAt, setLeftAt] = useState<string>();
  const newest = rows.at(-1)?.key;

  async function move(scroll: Promise<void> | undefined) {
    isMoving.current = true;
    await scroll;
    isMoving.current = false;
  }

  const [first] = useState(newest);
  const follow = useEffectEvent(() => {
    if (newest === first) return;
    if (leftAt !== undefined && !isMoving.current && said?.sender === 'bot') return;
    const end = { index: rows.length - 1, viewPosition: 1, viewPositionFallback: 'start' } as const;
    move(list.current?.scrollToIndex({ ...end, animated: !prefersLessMotion() }));
  });
  useEffect(() => follow(), [newest]);

  return {
    list,
    hasNews: leftAt !== undefined && said?.sender === 'bot' && said.key !== leftAt,
    scrollToBottom: () => move(list.current?.scrollToEnd({ animated: !prefersLessMotion() })),
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      const isAtEnd = contentSize.height - layoutMeasurement.height - contentOffset.y < close;
      setLeftAt((known) => (isAtEnd ? undefined : (known ?? said?.key)));
    },
  };
}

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
