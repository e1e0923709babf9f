import { Text, View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import type { PayXGetYOffer, ShownProduct } from '@/state/catalog/types';
import { icons } from '@/store/components/common/Icons/icons';

import { maxFontSizeMultiplier } from './shelfCardHeight';

type Offered = Pick<ShownProduct, 'payXGetYFlagItem'>;

interface PayXGetYFlagProps {
  product: Offered;
  style: Sheet;
  /** Whether it is on a card, which has one small badge for all of the product's offers. */
  isPLP?: boolean;
}

export const hasOffer = ({ payXGetYFlagItem: offers }: Offered): boolean =>
  !!(offers?.buyOneGetOne?.name || offers?.moreForLess?.name);

/** "Pague 2, lleve 3" on cards; on product pages each offer with its name's whole text. */
export function PayXGetYFlag({ product, style, isPLP }: PayXGetYFlagProps) {
  if (!hasOffer(product)) return null;
  const { buyOneGetOne, moreForLess } = product.payXGetYFlagItem!;

  if (isPLP) {
    const offer = (buyOneGetOne ?? moreForLess)!;
    const reduction = buyOneGetOne ? reductionUnlessFree(offer) : reductionIn(offer);
    const text = { numberOfLines: 1, maxFontSizeMultiplier };
    return (
      <View style={style.badgePayXGetYSearh}>
        <Text {...text} style={style.textPayX}>{`Pague ${offer.payX}`}</Text>
        <Text {...text} style={style.textGetY}>{`Lleve ${offer.getY}`}</Text>
        {reduction && (
          <Text {...text} style={style.textPayX}>
            {reduction}
          </Text>
        )}
      </View>
    );
  }
  return (
    <>
      {buyOneGetOne?.name ? (
        <View style={style.badgePayXGetYSearh}>
          <icons.Flag />
          <Text style={style.textBadgePayXGetY}>
            {[inWords(buyOneGetOne), reductionUnlessFree(buyOneGetOne)].filter(Boolean).join('\n')}
          </Text>
        </View>
      ) : null}
      {moreForLess?.name ? (
        <View style={style.badgePayXGetYSearh}>
          <icons.Flag />
          <Text style={style.textBadgePayXGetY}>
            {inWords(moreForLess)}
            {'\n'}
            {moreForLess.getPerc?.trimStart() || reductionIn(moreForLess) || emptyLine}
          </Text>
        </View>
      ) : null}
    </>
  );
}

/** "Paga 2 - Lleva 3 - 33%" tells what the free unit saves of all three. Words beside it say which one costs less. */
const reductionUnlessFree = (offer: PayXGetYOffer) =>
  /- *[\d.,]+ *% *$/.test(offer.name) ? undefined : reductionIn(offer);

/** "1 a -50%", where what one gets more isn't free. Names end like "- 50% de descuento en la unidad 3" then. */
function reductionIn({ name, payX, getY }: PayXGetYOffer): string | undefined {
  const percentage = name.match(/([\d.,]+) ?%/)?.[1];
  const units = Number(getY) - Number(payX);
  return percentage && parseFloat(percentage) < 100 && units > 0
    ? `${units} a -${percentage}%`
    : undefined;
}

/** Keeps the badge's height until its last line has a text: browsers leave out an empty one. */
const emptyLine = '\u00a0';

const inWords = ({ payX, getY }: PayXGetYOffer) => `Paga ${payX} lleva ${getY}`;
