import { useEffect, useEffectEvent, useState } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { askHook } from '@/framework/requests/askHook';
import { findByIdentifier } from '@/state/catalog/catalogRequests';
import type { NormalizedProduct } from '@/state/catalog/types';

import { collectAvailable } from './collectAvailable';
import { readShopper } from './readShopper';
import type { Recommended, RecommenderProps } from './types';

const shown = 12;

interface Recommendations {
  /** Written by the service. */
  title: string;
  products: NormalizedProduct[];
}

/** What suits the customer at the address that orders go to; nothing until the first answer. */
export function useRecommendations(props: RecommenderProps): Recommendations | undefined {
  const { StateMachine } = useCommons();
  const { hooks } = useExtension();
  const place = StateMachine.getData('geoManager')?.context.addAddressForm?.geoCoordinates;
  const [shelf, setShelf] = useState<Recommendations>();

  const load = useEffectEvent(async (): Promise<Recommendations> => {
    const { user, address } = readShopper(StateMachine);
    const known = await askHook<{ userId: string }>(hooks, 'useGetUserID', {
      env: { id: user?.id ?? '' },
    });
    const userId = known.came === 'answer' ? known.answer.userId : '';
    let title = '';

    const products = await collectAvailable(shown, async () => {
      const reply = await askHook<Recommended>(hooks, 'useAlsoViewedRecommender', {
        userId,
        category_l1: props.department ?? 'Home-Principal',
        category_l2: props.category ?? 'Not Available',
        category_l3: props.subCategory ?? 'Not Available',
        filter_level: props.filterLevel ?? 'L1',
        geoCoordinates: address?.geoCoordinates ?? '',
        postalCode: address?.postalCode ?? '',
        userName: [user?.firstName, user?.lastName].filter(Boolean).join(' '),
        userDateOfBirth: user?.birthDate ?? '',
        userGender: user?.gender ?? '',
      });
      const ids = reply.came === 'answer' && reply.answer.recommendations.productList;
      if (!ids) throw new Error('No recommendations');
      title = reply.answer.copyGenAI ?? '';
      if (ids.length === 0) return undefined;
      const found = await findByIdentifier(hooks, 'useProductPersonalizeById', ids);
      if (found.came !== 'answer') throw new Error('No products');
      return bestFirst(found.answer, ids);
    });
    return { title, products };
  });

  const where = String(place ?? '');
  useEffect(() => {
    let isCurrent = true;
    load()
      .catch((error) => void console.warn('Error fetching personalized products:', error))
      .then((found) => {
        if (isCurrent) setShelf((before) => found ?? before ?? { title: '', products: [] });
      });
    return () => {
      isCurrent = false;
    };
  }, [where]);

  return shelf;
}

function bestFirst(products: NormalizedProduct[], ids: string[]): NormalizedProduct[] {
  const rank = ({ productId }: NormalizedProduct) => {
    const index = ids.findIndex((id) => String(id) === productId);
    return index < 0 ? ids.length : index;
  };
  return products.toSorted((one, other) => rank(one) - rank(other));
}
