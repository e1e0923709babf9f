import { useCallback, useEffect, useEffectEvent, useMemo } from 'react';
import { create } from 'zustand';

import { onAppStateChange } from '@/device/appState';

import { CommerceError } from './errors';
import { queryFetcher } from './queryFetcher';
import type { DataInput, FetchCall, HookHandler } from './types';

interface Answer<Data> {
  /** Missing until an answer has come; null when there is nothing. */
  data?: Data | null;
  error?: unknown;
  isLoading: boolean;
}

export interface CachedData<Data> extends Answer<Data> {
  /** Fetches again; with a value and `false` that takes the answer's place instead. */
  mutate(value?: Data | null, again?: boolean): Promise<void>;
}

export interface CacheOptions {
  /** Whether to fetch again when the app comes back to the front. */
  revalidateOnFocus?: boolean;
}

/** The answers, by what was asked. */
const useAnswers = create<Record<string, Answer<any>>>(() => ({}));
const latest = new Map<string, Promise<unknown>>();
const awaited = { isLoading: true };
const unasked = { isLoading: false };

/** The handler's answer for the input, kept for every reader; nothing is fetched without `fetchOptions`. */
export function useData<Data = any>(
  { fetchOptions, fetcher = queryFetcher }: Omit<HookHandler<never, unknown>, 'useHook'>,
  pairs: DataInput,
  fetch: FetchCall['fetch'],
  { revalidateOnFocus = true }: CacheOptions = {},
): CachedData<Data> {
  const { url, query, method } = fetchOptions ?? {};
  const input = Array.isArray(pairs) ? Object.fromEntries(pairs) : pairs;
  const question = fetchOptions && JSON.stringify({ options: { url, query, method }, input });

  const ask = useCallback(async () => {
    if (question) await load(question, () => fetcher({ ...JSON.parse(question), fetch }));
  }, [question, fetcher, fetch]);

  const askFirst = useEffectEvent(() => {
    if (question && !latest.has(question)) void ask();
  });
  useEffect(() => askFirst(), [question]);

  const askAgain = useEffectEvent(ask);
  useEffect(() => {
    if (!revalidateOnFocus) return;
    return onAppStateChange((state) => state === 'active' && void askAgain());
  }, [revalidateOnFocus]);

  const answer: Answer<Data> = useAnswers((answers) =>
    question ? (answers[question] ?? awaited) : unasked,
  );
  const mutate = useCallback<CachedData<Data>['mutate']>(
    async (value, again = true) => {
      if (again) await ask();
      else if (question) keep(question, { data: value ?? null, isLoading: false });
    },
    [ask, question],
  );
  return useMemo(() => ({ ...answer, mutate }), [answer, mutate]);
}

/** Of several requests the last one counts, and none that was under way when a value took its place. */
async function load(question: string, request: () => Promise<unknown>) {
  const asked = request();
  latest.set(question, asked);
  const isLatest = () => latest.get(question) === asked;
  try {
    const data = (await asked) ?? null;
    if (isLatest()) keep(question, { data, isLoading: false });
  } catch (error) {
    if (!(error instanceof CommerceError)) console.error(error);
    const { data } = useAnswers.getState()[question] ?? {};
    if (isLatest()) keep(question, { data, error, isLoading: false });
  }
}

function keep(question: string, answer: Answer<unknown>) {
  latest.delete(question);
  useAnswers.setState({ [question]: answer });
}
