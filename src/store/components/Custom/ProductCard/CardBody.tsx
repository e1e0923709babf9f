import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { ownWords } from '@/device/speech/ownWords';
import { useStyles } from '@/framework/styles/useStyles';
import { skuText } from '@/state/product/skuText';
import { unitPriceText } from '@/state/catalog/unitPrice';
import { colours, texts } from '@/theme/looks';

import type { CardModeProps } from '../AddToCart/types';
import { SaveFromCard } from '../SaveToList/SaveToList';
import { ButtonPLPVrumo } from './ButtonPLPVrumo';
import { CardPrices, OneLine } from './CardPrices';
import { FlagsContainer } from './FlagsContainer';
import { ProductPicture } from './ProductPicture';
import { SellerLine } from './SellerLine';
import { expressButton, maxFontSizeMultiplier } from './shelfCardHeight';
import { shortName } from './shortName';

interface CardBodyProps extends CardModeProps {
  isRelated?: boolean;
  /** The buttons at its foot. */
  children: ReactNode;
}

/**
 * A product's card everywhere but in the cart. For screen readers all of its texts are one button, and the other
 * buttons stand beside it.
 */
export function CardBody({ isRelated = false, children, ...card }: CardBodyProps) {
  const { product, image, flagsFiltered, maxCharts, variant } = card;
  const { brand, name, isVrumo } = product;
  const unitPrice = unitPriceText(product);
  const savedSku = card.isSaved && skuText(product);
  const sheet = useStyles(card.style);

  return (
    <View style={styles.card}>
      <View style={[styles.whole, sheet.containerProduct]}>
        <Pressable
          accessibilityRole="button"
          onPress={card.onOpen}
          style={({ pressed }) => [styles.whole, pressed && styles.pressed]}
        >
          <View style={[styles.narrow, sheet.imageProductContainer]}>
            <ProductPicture {...image} style={[styles.narrow, sheet.imageProduct]} />
            {product.isSponsored && !isRelated ? (
              <View style={[styles.sponsored, card.isLastCraving && styles.sponsoredAtCheckout]}>
                <OneLine style={styles.sponsoredText}>Patrocinado</OneLine>
              </View>
            ) : null}
            <FlagsContainer product={product} style={sheet} isPLP flagsFiltered={flagsFiltered} />
          </View>

          <View style={[styles.whole, sheet.containerTexts, isVrumo && sheet.containerTextsVrumo]}>
            <OneLine style={[sheet.productBrand, card.buttonLists && styles.besideHeart]}>
              {brand}
            </OneLine>
            <View style={sheet.wrapProductNamePrice}>
              <Text
                style={sheet.textDescription}
                numberOfLines={3}
                maxFontSizeMultiplier={maxFontSizeMultiplier}
                {...ownWords}
                accessibilityLabel={name}
              >
                {shortName(name, maxCharts)}
              </Text>
            </View>
            {unitPrice && <OneLine style={sheet.textPum}>{unitPrice}</OneLine>}
            {savedSku && <OneLine style={sheet.productSku}>{savedSku}</OneLine>}
            {!isRelated && !card.isSaved && <SellerLine product={product} sheet={sheet} />}
          </View>

          <CardPrices
            product={product}
            sheet={sheet}
            isRelated={isRelated}
            isSaved={card.isSaved}
          />
        </Pressable>

        {card.besideExpress &&
          (isVrumo ? (
            <ButtonPLPVrumo Style={sheet} variant={variant} product={product} />
          ) : (
            <View style={expressButton} />
          ))}
        {children}
      </View>
      {card.buttonLists ? (
        <SaveFromCard product={product} sheet={sheet} pictureHeight={image.height} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, width: '100%', maxWidth: 160, alignSelf: 'center' },
  /** In a card that is higher than its content, the free space lies between the texts and the prices. */
  whole: { flexGrow: 1 },
  pressed: { opacity: 0.7 },
  /** Ends before the button that saves the product, also for guests: reading who has signed in costs each card time. */
  besideHeart: { marginRight: 28 },
  /** Documents can ask for pictures that are wider than the cards on a small phone. */
  narrow: { maxWidth: '100%' },
  sponsored: {
    position: 'absolute',
    bottom: -2,
    left: -14,
    zIndex: 1,
    paddingLeft: 12,
    paddingRight: 8,
    backgroundColor: colours.ground,
    borderTopRightRadius: 8,
    borderBottomRightRadius: 8,
  },
  sponsoredAtCheckout: { left: -10, paddingLeft: 8 },
  sponsoredText: { ...texts.secondary, fontFamily: texts.sectionTitle.fontFamily },
});
