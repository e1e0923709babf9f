import { useEffect, useEffectEvent, useState } from 'react';

import { Modal } from '@/device/modal';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { SignsOn } from '@/framework/screens/statusStrip';
import { useCartStore } from '@/state/cart/useCartStore';
import { isExpressActive } from '@/state/store/activeSalesChannel';
import { admitToExpress, isExpressKnown, isInCoverage } from '@/state/store/admitToExpress';
import { learnOfExpress } from '@/state/storeSwitch/learnOfExpress';
import { useChangeStore } from '@/state/storeSwitch/useChangeStore';
import { LoadingWithLogo } from '@/store/components/common/Loading/LoadingWithLogo';
import { colours } from '@/theme/looks';

import { ModalConfirm } from './ModalConfirm';

interface Question {
  toExpress: boolean;
  isPaymentInDoubt: boolean;
  answer(isYes: boolean): void;
}

/** Answers the last question with no when the next one is asked: a link may have covered its screen. */
let refuseLast = () => {};

/**
 * The way to the other store for whatever a customer taps. It asks first when they would lose a cart, or goods that may
 * be paid.
 */
export function useStoreSwitch() {
  const { hooks } = useExtension();
  const { changeStore } = useChangeStore();
  const [question, setQuestion] = useState<Question>();
  const [isMoving, setMoving] = useState(false);

  function ask(toExpress: boolean, isPaymentInDoubt: boolean) {
    refuseLast();
    return new Promise<boolean>((resolve) => {
      const answer = (isYes: boolean) => {
        setQuestion(undefined);
        resolve(isYes);
      };
      refuseLast = () => answer(false);
      setQuestion({ toExpress, isPaymentInDoubt, answer });
    });
  }

  // A question that is open when its screen closes is answered with no, since somebody may wait for the answer.
  const giveUp = useEffectEvent(() => question?.answer(false));
  useEffect(() => () => giveUp(), []);

  async function covered<Result>(work: () => Promise<Result>): Promise<Result> {
    setMoving(true);
    try {
      return await work();
    } finally {
      setMoving(false);
    }
  }

  /**
   * Calls `open` in that store, and answers whether the customer got there. `onChoose` is called when they go to choose
   * an address first, as the notice says that keeps them out.
   */
  async function enterStore(
    toExpress: boolean,
    open: () => void,
    onChoose?: () => void,
  ): Promise<boolean> {
    if (isExpressActive() !== toExpress) {
      // A link can have started the app before it knew of that store, or whether it comes to the customer.
      const isUnsure = toExpress && !(isExpressKnown() && isInCoverage());
      if (isUnsure && !(await covered(() => learnOfExpress(hooks)))) return false;
      if (toExpress && !admitToExpress(onChoose)) return false;
      // Only this store's cart can ask about goods that may be paid: the other one knows nothing of them.
      const { getTotalQuantity, perhapsPaid } = useCartStore.getState();
      const isCartEmpty = getTotalQuantity() === 0;
      const losesNothing = isCartEmpty && perhapsPaid.length === 0;
      if (!losesNothing && !(await ask(toExpress, isCartEmpty))) return false;
    }
    return covered(async () => {
      const hasMoved = await changeStore(!toExpress, toExpress);
      if (hasMoved) open();
      return hasMoved;
    });
  }

  const yes = () => question?.answer(true);
  return {
    enterStore,
    /** What is to be drawn beside what is tapped. */
    cover: (
      <>
        {question && (
          <ModalConfirm
            showModalConfirm
            setShowModalConfirm={() => question.answer(false)}
            onPressNorvanta={yes}
            onPressVrumo={yes}
            validateActiveVrumo={!question.toExpress}
            isPaymentInDoubt={question.isPaymentInDoubt}
          />
        )}
        {isMoving && (
          <Modal transparent statusBarTranslucent>
            <SignsOn ground={colours.ground} />
            <LoadingWithLogo />
          </Modal>
        )}
      </>
    ),
  };
}
