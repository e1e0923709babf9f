/*
 * Gathers the notices and placeholders that stand in for a product list or go with it: no results,
 * a failed load, too short a term, age warnings and the loading skeleton. Components that need no
 * props are listed directly, and the others are wrapped in arrow functions that fix their props.
 */
import { NavigationRouteContext } from '@react-navigation/native';

import { restrictedProductMessages } from '@/content/blocks/restrictedMessages';
import { PdpRestrictionBanner } from '@/store/components/Custom/ProductDetail/PdpRestrictionBanner';
import { AgeRestrictionBanner } from '@/store/components/Custom/ProductList/AgeRestrictionBanner';
import {
  ListFailure,
  MoreLetters,
  NothingFound,
} from '@/store/components/Custom/ProductList/notes';
import { PageSkeleton } from '@/store/components/Custom/ProductList/Skeleton';
import { StopAndCompare } from '@/store/components/Custom/ProductList/StopAndCompare';

import type { Section } from '../Section';

const message = 'Fumar es perjudicial para la salud. Prohíbase la venta a menores de edad.';

/**
 * The banner of the product page sits inside a hand-made route named `product`, so code that reads
 * the route context finds one without a navigator around it.
 */
export const productLists: Section = {
  title: 'Listas de productos',
  pieces: {
    'Sin productos': NothingFound,
    'Sin conexión': () => <ListFailure retry={() => {}} />,
    'Con muy pocas letras': MoreLetters,
    'Aviso de edad': () => (
      <AgeRestrictionBanner
        props={{
          isCigarettesRestricted: true,
          restrictedMessages: { cigarettes: { message, showRestriction: true } },
        }}
      />
    ),
    'Aviso de edad, en la página de un producto': () => (
      <NavigationRouteContext value={{ key: '', name: 'product' }}>
        <PdpRestrictionBanner
          categories={['/licores']}
          restrictedMessages={restrictedProductMessages}
        />
      </NavigationRouteContext>
    ),
    'Para y Compara': StopAndCompare,
    'Mientras carga': () => <PageSkeleton columns={2} />,
  },
};
