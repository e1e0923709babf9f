import { useRef, useState } from 'react';

import { useRenewal } from '@/framework/navigation/useRenewal';
import { logFailure } from '@/framework/requests/logFailure';
import { useRenewedReading } from '@/framework/requests/useRenewedReading';
import { useExtension } from '@/framework/screens/ExtensionProvider';

import { filterByDate } from './filterByDate';
import type { TransactionGroup, TransactionInfo } from './normalizeTransactions';
import { readAllTransactions, readTransactions } from './readPoints';

/** What of their movements the member wants to see: those of a kind, or all between two days. */
interface TransactionFilter {
  group: TransactionGroup;
  from?: Date;
  to?: Date;
}

interface Selection extends TransactionFilter {
  /** The movements of the group. Until one is chosen there are those that the screen has opened with. */
  transactions?: TransactionInfo[];
}

/** The movements of the member's points, as far as they want to see them. */
export function useTransactions() {
  const { hooks } = useExtension();
  const {
    reading,
    answer: all = [],
    readAgain,
  } = useRenewedReading(() => readAllTransactions(hooks));
  const [selection, setSelection] = useState<Selection>({ group: 'todos' });
  /** A kind whose movements are on their way, or didn't come. */
  const [choice, setChoice] = useState<{ group: TransactionGroup; hasFailed?: boolean }>();
  const choices = useRef(0);

  async function chooseGroup(group: TransactionGroup) {
    const number = ++choices.current;
    setChoice({ group });
    const reply = await logFailure('Error al obtener datos:', readTransactions(hooks, group));
    if (number !== choices.current) return;
    if (reply.came === 'answer') {
      setSelection({ group, transactions: reply.answer });
      setChoice(undefined);
    } else {
      setChoice({ group, hasFailed: true });
    }
  }

  // The balance is read again too, and the movements that were chosen have to go with it.
  useRenewal(async () => {
    const number = choices.current;
    const { group, transactions } = selection;
    if (!transactions) return () => {};
    const reply = await readTransactions(hooks, group);
    if (reply.came !== 'answer' || number !== choices.current) return undefined;
    return () =>
      setSelection((now) => (now.transactions ? { ...now, transactions: reply.answer } : now));
  });

  function chooseDay(day: Pick<TransactionFilter, 'from' | 'to'>) {
    const { from, to } = { ...selection, ...day };
    setSelection(from && to ? { group: 'todos', from, to } : { ...selection, ...day });
    setChoice(undefined);
  }

  const isFiltering = !!choice && !choice.hasFailed;
  const { from, to } = selection;
  return {
    reading,
    readAgain,
    hasAny: all.length > 0,
    transactions: from && to ? filterByDate(all, from, to) : (selection.transactions ?? all),
    filter: isFiltering ? { group: choice.group } : (selection as TransactionFilter),
    isFiltering,
    /** A kind whose movements couldn't be read: the member still sees what they saw before. */
    failedGroup: choice?.hasFailed ? choice.group : undefined,
    chooseGroup,
    chooseDay,
  };
}
