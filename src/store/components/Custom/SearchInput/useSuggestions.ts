import { useEffect, useEffectEvent, useState } from 'react';

import { askHook } from '@/framework/requests/askHook';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { fewestLetters } from '@/state/catalog/fewestLetters';
import type { NormalizedProduct, ProductPage } from '@/state/catalog/types';

import { normalizeSuggestions, pause } from './searchTerms';

const nothing = { products: [] as NormalizedProduct[], isLoading: false };

/** What the customer types, and the products that it suggests after a pause. */
export function useSuggestions() {
  const { hooks } = useExtension();
  const [term, setTerm] = useState('');
  const [suggested, setSuggested] = useState(nothing);

  function type(text: string) {
    setTerm(text);
    if (text.length < fewestLetters) setSuggested(nothing);
  }

  const suggest = useEffectEvent(async (): Promise<NormalizedProduct[]> => {
    const name = 'useProductSuggestions';
    const reply = await askHook<{ suggestions?: ProductPage[] }>(hooks, name, { fullText: term });
    // Nobody waits for suggestions: without an answer there are none.
    const products = reply.came === 'answer' ? reply.answer.suggestions?.[0]?.products : undefined;
    return normalizeSuggestions(products ?? [], 3);
  });

  useEffect(() => {
    if (term.length < fewestLetters) return;
    let isCurrent = true;
    const timer = setTimeout(async () => {
      setSuggested({ products: [], isLoading: true });
      const products = await suggest();
      // Meanwhile the customer may have typed on: a late answer belongs to no term any more.
      if (isCurrent) setSuggested({ products, isLoading: false });
    }, pause);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [term]);

  return { term, type, ...suggested };
}
