/*
 * Holds together the chat, the product detail and the comment form in one sheet. The owner keeps
 * the mode: 'nua' shows the chat, 'product' the detail, false closes the sheet, and null draws
 * nothing at all. State that has to outlast a change of view lives here, such as the chosen
 * variants, the mark and whether the conversation is finished. The chat stays mounted under a
 * cover while another view is shown, and a new talk.number mounts a fresh one.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Covered } from '@/device/modal/Coverable';
import { useStyles } from '@/framework/styles/useStyles';
import { tell } from '@/framework/toasts/topToasts';
import { isEqual } from '@/framework/utilities/isEqual';
import type { SheetMode } from '@/state/chat/types';
import { SheetGround } from '@/store/components/common/Sheet/SheetGround';
import { SheetRoom } from '@/store/components/common/Sheet/SheetRoom';
import { TOAST_TYPE_CONFIG } from '@/store/components/common/Toast/host/TOAST_TYPE_CONFIG';
import { ToastHost } from '@/store/components/common/Toast/ToastHost';

import type { ChatMessagesProps } from './ChatMessages';
import { ChatProductDetail, type ChatProductDetailProps } from './ChatProductDetail';
import type { ChatProductSlotProps } from './ChatProductSlot';
import { ChatSection } from './ChatSection';
import { CommentModal } from './CommentModal';
import { useLeftForeground } from './useLeftForeground';
import { type TalkProps, useTalk } from './useTalk';

export interface ActionSheetNUAProps extends TalkProps {
  setShowActionSheetNUA: (mode: SheetMode) => void;
  imageAvatar: string;
}

/** The sheet where customers talk with the assistant, and look at what she suggests. */
export function ActionSheetNUA(props: ActionSheetNUAProps) {
  const { showActionSheetNUA: mode, setShowActionSheetNUA: setMode, userId, isLoggedIn } = props;
  const sheet = useStyles('nua-chat');
  const { height } = useWindowDimensions();
  const talk = useTalk(props);
  const [detail, setDetail] = useState<Pick<ChatProductDetailProps, 'product' | 'messageKey'>>();
  const [selectedSku, setSelectedSku] = useState<ChatProductSlotProps['selectedSku']>({});
  const [savedValue, setSavedValue] = useState<string>();
  const [isFinished, setIsFinished] = useState(false);
  const [isCommenting, setIsCommenting] = useState(false);
  // With null the sheet is gone at once, without the fading out that false allows.
  useLeftForeground(() => setMode(null));

  // Made once, so these callbacks keep their identity through every drawing. They also keep the
  // setMode of the first one, which therefore has to stay valid.
  const [products] = useState<Omit<ChatMessagesProps['suggestions'], 'selectedSku'>>(() => ({
    onChangeSku: (slug, choices) =>
      setSelectedSku((known) =>
        isEqual(known[slug], choices) ? known : { ...known, [slug]: choices },
      ),
    onOpenProductDetail(product, messageKey) {
      setDetail({ product, messageKey });
      setMode('product');
    },
    onProceedToCheckout: () => setMode(null),
  }));
  const suggestions = useMemo(() => ({ ...products, selectedSku }), [products, selectedSku]);
  const rating = useMemo(
    () => ({
      userId,
      isLoggedIn,
      savedValue,
      onSaveValue: setSavedValue,
      onOpenComment: () => setIsCommenting(true),
    }),
    [userId, isLoggedIn, savedValue],
  );

  // Two seconds pass between the mark and the end of the conversation. Another mark starts them
  // anew, and forgetting the mark cancels them.
  useEffect(() => {
    if (savedValue === undefined) return undefined;
    const timer = setTimeout(() => setIsFinished(true), 2000);
    return () => clearTimeout(timer);
  }, [savedValue]);
  function forgetRating() {
    setSavedValue(undefined);
    setIsFinished(false);
  }
  function closeChat() {
    setIsCommenting(false);
    // An open detail stays drawn while the sheet fades out.
    if (mode === 'nua') setDetail(undefined);
    setMode(false);
  }
  // Closing before the two seconds are over keeps the mark, so it is still there at the next
  // opening.
  function handleCloseModal() {
    closeChat();
    if (isFinished) forgetRating();
  }
  function resetConversation() {
    forgetRating();
    talk.reset();
  }

  /** Whether the customer talks on, or has left, while their comment is still on its way. */
  const hasGoneOn = useRef(false);
  useEffect(() => {
    // False while the form is open ('nua' and commenting) and when the sheet is closed; true once
    // the customer is back in the chat or a detail.
    hasGoneOn.current = !!mode && !isCommenting;
    return () => {
      // Before another run of the effect this is overwritten at once. It lasts only after
      // unmounting, when a late comment has nothing left to reset.
      hasGoneOn.current = true;
    };
  }, [mode, isCommenting]);
  function finishComment() {
    tell('Gracias por tu comentario');
    // Read from a ref, because a comment that took long may call a finishComment of an earlier
    // drawing, whose mode and isCommenting are out of date.
    if (hasGoneOn.current) return;
    resetConversation();
    closeChat();
  }

  const closeDetail = () => setMode('nua');
  const closeComment = () => setIsCommenting(false);
  // Takes off the topmost layer, in the same order in which cover is chosen below.
  function goBack() {
    if (isCommenting) closeComment();
    else if (mode === 'product') closeDetail();
    else handleCloseModal();
  }

  let cover = null;
  if (isCommenting) {
    cover = (
      <CommentModal
        userId={userId}
        isLoggedIn={isLoggedIn}
        onClose={closeComment}
        onFinish={finishComment}
      />
    );
  } else if (detail && mode !== 'nua') {
    // Any mode but 'nua' will do, so that a detail closed with the whole sheet is still drawn
    // under false. Back in 'nua' it is hidden, though its state remains until the chat is closed.
    cover = (
      <ChatProductDetail
        {...detail}
        selectedSku={selectedSku}
        onChangeSku={products.onChangeSku}
        onClose={closeDetail}
      />
    );
  }

  // Has to come after all hooks, whose number and order must not change between drawings. The
  // state above survives while nothing is drawn.
  if (mode === null) return null;
  return (
    <SheetGround
      isOpen={mode !== false}
      // Notices of the app, such as the end of a session, take its place for as long as they are open.
      makesWay
      title="Nua, tu asesor personal"
      style={styles.ground}
      onClose={handleCloseModal}
      onBack={goBack}
    >
      <SheetRoom>
        {/* An open keyboard makes a browser's window lower. The sheet keeps at least this height. */}
        <View style={[sheet.mainContainer, { height: Math.max(height * 0.8, 480) }]}>
          <Covered by={cover}>
            <ChatSection
              {...props}
              key={talk.number}
              talk={talk}
              suggestions={suggestions}
              rating={rating}
              isFinished={isFinished}
              onClose={handleCloseModal}
            />
          </Covered>
        </View>
      </SheetRoom>
      <ToastHost config={TOAST_TYPE_CONFIG} />
    </SheetGround>
  );
}

const styles = StyleSheet.create({ ground: { backgroundColor: 'rgba(0,0,0,0.4)' } });
