import { useWarrantyOffer } from '@/state/warranty/useWarrantyOffer';

import { AddToCartOrSelector } from '../AddToCart/AddToCartOrSelector';
import type { CardModeProps } from '../AddToCart/types';
import { CardBody } from './CardBody';

/** A product's card on shelves and in product lists. */
export function DefaultMode(card: CardModeProps) {
  // Whoever is about to pay, or has saved the product, gets what the card names, and nothing on top.
  const offer = useWarrantyOffer(card.product, !card.isLastCraving && !card.isSaved);
  // Most other lists leave out what is sold out.
  const isGone = card.isSaved && !card.product.price?.AvailableQuantity;
  return (
    <CardBody {...card}>
      {!isGone && (
        <AddToCartOrSelector
          product={card.product}
          style={card.style}
          analyticsTagAdd={card.analyticsTagAdd}
          collection={card.collection}
          isMostPopular={card.isMostPopular}
          isActiveShowAnalytics={card.isActiveShowAnalytics}
          isLastCraving={card.isLastCraving}
          warrantyPlu={offer?.warrantyPlu}
          productWarranty={offer?.productWarranty}
        />
      )}
    </CardBody>
  );
}
