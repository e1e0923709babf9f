import { AddToCartOrSelector } from '../AddToCart/AddToCartOrSelector';
import type { CardModeProps } from '../AddToCart/types';
import { CardBody } from './CardBody';

/** A product's card beside another product: without its seller and without offers to add. */
export const RelatedMode = (card: CardModeProps) => (
  <CardBody {...card} isRelated>
    <AddToCartOrSelector product={card.product} style={card.style} />
  </CardBody>
);
