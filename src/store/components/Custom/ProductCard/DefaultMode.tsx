import { useWarrantyOffer } from '@/state/warranty/useWarrantyOffer';

import { AddToCartOrSelector } from '../AddToCart/AddToCartOrSelector';
import type { CardModeProps } from '../AddToCart/types';
import { CardBody } from './CardBody';

/** A product's card on shelves and in product lists. */
export function DefaultMode(card: CardModeProps) {
  // Saved products, and those offered before the checkout, are added without an extended warranty.
  const offer = useWarrantyOffer(card.product, !card.isLastCraving && !card.isSaved);
  // What was saved, or has stood there for long, can be sold out. Who has it in the cart takes it out there.
  const isGone = !card.product.price?.AvailableQuantity;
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
