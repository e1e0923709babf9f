/*
 * Holds the typed term and up to three products suggested for it. Each change of the term restarts
 * a pause, after which the platform's hook is asked and the reply replaces the loading state. A
 * renewal asks again for the same term without showing that state.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { useRenewal } from '@/framework/navigation/useRenewal';
import { askHook } from '@/framework/requests/askHook';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { fewestLetters } from '@/state/catalog/fewestLetters';
import { wordsOf } from '@/state/catalog/SearchQuery';
import type { NormalizedProduct, ProductPage } from '@/state/catalog/types';

import { normalizeSuggestions, pause } from './searchTerms';

/**
 * One shared object, so that setting it again while it is already the state gives React nothing to
 * render.
 */
const nothing = { products: [] as NormalizedProduct[], isLoading: false };

/** What the customer types, and the products that it suggests after a pause. */
export function useSuggestions() {
  const { hooks } = useExtension();
  const [term, setTerm] = useState('');
  const [suggested, setSuggested] = useState(nothing);

  // Clears the products at once when the text gets too short, because the effect below merely
  // returns then and would leave the old ones.
  function type(text: string) {
    setTerm(text);
    if (text.length < fewestLetters) setSuggested(nothing);
  }

  // Gives undefined when no usable answer came, as distinct from an empty list: the effect takes
  // it for no products, while the renewal keeps those that are shown.
  const ask = async (): Promise<NormalizedProduct[] | undefined> => {
    const name = 'useProductSuggestions';
    const reply = await askHook<{ suggestions?: ProductPage[] }>(hooks, name, {
      fullText: wordsOf(term),
    });
    const products = reply.came === 'answer' ? reply.answer.suggestions?.[0]?.products : undefined;
    return products && normalizeSuggestions(products, 3);
  };
  // Reads the latest `term` and `hooks` without making them dependencies, so that a change of
  // `hooks` alone doesn't restart the pause.
  const suggest = useEffectEvent(ask);

  useEffect(() => {
    if (term.length < fewestLetters) return;
    let isCurrent = true;
    const timer = setTimeout(async () => {
      setSuggested({ products: [], isLoading: true });
      // Nobody waits for suggestions: without an answer there are none.
      const products = (await suggest()) ?? [];
      // Meanwhile the customer may have typed on: a late answer belongs to no term any more.
      if (isCurrent) setSuggested({ products, isLoading: false });
    }, pause);
    // Clearing the timer stops a request that hasn't begun, and the flag drops the answer to one
    // that has.
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [term]);

  // Asks only if products are shown. The update applies only while the state is still the very
  // object seen at the start, so a search made meanwhile isn't overwritten.
  useRenewal(async () => {
    const products = suggested.products.length > 0 ? await ask() : [];
    return (
      products && (() => setSuggested((now) => (now === suggested ? { ...now, products } : now)))
    );
  });

  return { term, type, ...suggested };
}
