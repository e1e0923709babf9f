import { useEffect, useEffectEvent } from 'react';

import { useRenewal } from '@/framework/navigation/useRenewal';
import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';
import { type Reply, tooLate } from '@/framework/requests/Reply';
import type { Reading } from '@/framework/requests/useReading';

import { useSalesPlace } from '../store/useSalesPlace';
import { type Known, useChatMemory } from './chatMemory';

const note = (key: string, known: Known) =>
  useChatMemory.setState(({ readings }) => ({ readings: { ...readings, [key]: known } }));

/**
 * Reads something once for the whole conversation, however often its row comes and goes, and anew where the customer
 * buys from another place. With `isReadAnew` it is read each time that the component appears; what is known is shown
 * meanwhile. `name` tells it from all else that is read, and `problem` is logged when it fails.
 */
export function useKeptReading<Answer>(
  name: string,
  problem: string,
  read: () => Promise<Reply<Answer>>,
  { isWanted = true, isReadAnew = false } = {},
) {
  const key = `${name} ${useSalesPlace()}`;
  const known = useChatMemory(({ readings }) => readings[key]);

  async function run(): Promise<void> {
    const answer = known?.answer;
    const running: Known = { reading: 'running', answer };
    note(key, running);
    const reply = await atMost(patience, read(), tooLate);
    // The conversation may be over by now.
    if (useChatMemory.getState().readings[key] !== running) return;
    if (reply.came === 'answer') note(key, { reading: 'done', answer: reply.answer });
    else {
      console.warn(problem, reply);
      note(key, answer === undefined ? { reading: 'failed' } : { reading: 'done', answer });
    }
  }
  const start = useEffectEvent(() => {
    const reading = useChatMemory.getState().readings[key]?.reading;
    if (!reading || (isReadAnew && reading !== 'running')) run();
  });
  useEffect(() => {
    if (isWanted) start();
  }, [key, isWanted]);

  useRenewal(async () => {
    if (known?.reading !== 'done') return undefined;
    const reply = await read();
    const isKept = useChatMemory.getState().readings[key] === known;
    if (reply.came !== 'answer' || !isKept) return undefined;
    return () => note(key, { reading: 'done', answer: reply.answer });
  }, isWanted);

  const reading: Reading = known?.reading ?? 'running';
  return { reading, answer: known?.answer as Answer | undefined, readAgain: () => void run() };
}
