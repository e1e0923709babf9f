import { AddToCartOrSelector } from '../AddToCart/AddToCartOrSelector';
import { CardBody } from './CardBody';
import type { CardModeProps } from '../AddToCart/types';

/** A product's card beside another product: without its seller and without offers to add. */
export const RelatedMode = (card: CardModeProps) => (
  <CardBody {...card} isRelated>
    <AddToCartOrSelector product={card.product} style={card.style} />
  </CardBody>
);
