import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';

import { prefersLessMotion } from '@/device/motion';
import { systemName } from '@/device/platform';
import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode } from '@/framework/documents';
import { useStyles } from '@/framework/styles/useStyles';
import { traceScreenMount } from '@/framework/telemetry/traceScreenMount';
import { collectionOf } from '@/state/cart/screen/collectionOf';
import { logCartView } from '@/state/cart/screen/logCartView';
import { useFreshCart } from '@/state/cart/screen/useFreshCart';
import { useCartStore } from '@/state/cart/useCartStore';
import type { CartRestrictions, LastCravingSettings } from '@/state/checkout/types';
import { useIsExpress } from '@/state/store/useIsExpress';
import { useOpenStore } from '@/state/storeSwitch/useOpenStore';
import { useTokenCheck } from '@/state/token/useTokenCheck';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import type { ListHandle } from '@/store/components/common/List/List';
import { Loading } from '@/store/components/common/Loading/Loading';

import { AgeNote } from './AgeNote';
import { CartHeader } from './CartHeader';
import { CartLines, type Place } from './CartLines';
import { CartObservation } from './CartObservation';
import { CartSummary } from './CartSummary';
import { EmptyCart, type EmptyCartTexts } from './EmptyCart';
import { GiftButtons } from './GiftButtons';
import { ModalDeleteProducts } from './ModalDeleteProducts';
import { ModalDeleteUnavailableProducts } from './ModalDeleteUnavailableProducts';
import { PerhapsPaid } from './PerhapsPaid';
import { VrumoCard } from './VrumoCard';

export type CartListProps = {
  /** How its lines are laid out. */
  variant?: string;
  /** The sheet of the screen and of its lines. */
  style?: string;
  imgProps?: { width: number; height: number };
  maxCharts?: number;
  emptyState?: EmptyCartTexts;
  // These are for the summary.
  restrictedMessages: CartRestrictions;
  modalLastCravingProps?: LastCravingSettings;
  stylesProductList?: string;
};

interface CartListNode extends BlockNode {
  props: CartListProps;
}

/**
 * The customer's cart, and the way to pay it. Only a line and the sums are drawn again when a quantity changes: what
 * stands here must not depend on the lines themselves.
 */
export function CartList({ props }: CartListNode) {
  const sheet = useStyles(props.style);
  const isExpress = useIsExpress();
  const isEmpty = useCartStore(({ items }) => items.length === 0);
  const hasFailed = useCartStore(({ hasReadFailed }) => !!hasReadFailed);
  const collection = useCartStore(({ items }) => collectionOf(items));
  const [place, setPlace] = useState<Place>();
  const [isEmptying, setIsEmptying] = useState(false);
  const [showsUnavailable, setShowsUnavailable] = useState(false);
  const isSettling = useFreshCart();
  const isShown = useIsShown();
  useTokenCheck();
  useOpenStore(useMeasure());
  useReportedView();

  const list = useRef<ListHandle>(null);
  // The list hears of its new height a moment later.
  const showEnd = () =>
    void requestAnimationFrame(() =>
      list.current?.scrollToEnd?.({ animated: !prefersLessMotion() }),
    );

  let content = (
    <>
      <View style={[styles.lines, sheet.containerCartList]}>
        {isShown && (
          <CartLines
            settings={props}
            place={place}
            onLeave={setPlace}
            above={
              <>
                {isExpress && <VrumoCard cartStyles={sheet.cardVrumo} />}
                <GiftButtons sheet={sheet} />
              </>
            }
            below={
              <>
                {!isExpress && <CartObservation style={sheet} onOpen={showEnd} />}
                <AgeNote restrictions={props.restrictedMessages} />
              </>
            }
            list={list}
          />
        )}
      </View>
      <CartSummary
        restrictedMessages={props.restrictedMessages}
        modalLastCravingProps={props.modalLastCravingProps}
        stylesProductList={props.stylesProductList}
        modalProductListQuery={collection}
        loading={isSettling}
        hasAgeNoteAbove
      />
    </>
  );
  if (isEmpty) {
    content = hasFailed ? (
      <LoadFailure
        fillsScreen
        title="No pudimos cargar tu carrito"
        retry={useCartStore.getState().syncingOrderForm}
      />
    ) : (
      <EmptyCart texts={props.emptyState} sheet={sheet} />
    );
  }

  return (
    <KeyboardAvoidingView
      // An iPhone's list moves out of the keyboard's way by itself.
      enabled={systemName !== 'ios'}
      behavior="padding"
      style={styles.screen}
    >
      <CartHeader onEmpty={() => setIsEmptying(true)} />
      {isSettling ? (
        <View style={styles.middle}>
          <Loading />
        </View>
      ) : (
        <>
          {content}
          <ModalDeleteUnavailableProducts
            showModalUnavailableProducts={showsUnavailable}
            setShowModalUnavailableProducts={setShowsUnavailable}
          />
          <ModalDeleteProducts showModalDelete={isEmptying} setShowModalDelete={setIsEmptying} />
          {!showsUnavailable && <PerhapsPaid />}
        </>
      )}
    </KeyboardAvoidingView>
  );
}

/** Whether anybody can see the screen: also while another one still slides over it. */
function useIsShown(): boolean {
  const isFocused = useIsFocused();
  const [isLeft, setIsLeft] = useState(false);
  useEffect(() => {
    if (isFocused) return;
    const timer = setTimeout(() => setIsLeft(true), 500);
    return () => {
      clearTimeout(timer);
      setIsLeft(false);
    };
  }, [isFocused]);
  return isFocused || !isLeft;
}

function useMeasure() {
  const { StateMachine } = useCommons();
  return useCallback(
    (step: () => Promise<void>) => {
      const user = StateMachine.getData('authentication')?.context.user;
      return traceScreenMount('CartList', step, 4000, 'LOW', user?.email, user?.id, 'CartList');
    },
    [StateMachine],
  );
}

/** Reports a view of the cart when it is opened, and after each change. */
const useReportedView = () =>
  useEffect(() => {
    logCartView(useCartStore.getState().items);
    return useCartStore.subscribe(({ items }, before) => {
      if (items !== before.items) logCartView(items);
    });
  }, []);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  lines: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
