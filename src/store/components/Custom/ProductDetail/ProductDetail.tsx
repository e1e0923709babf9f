import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useHasPainted } from '@/framework/screens/useHasPainted';
import { useStyles } from '@/framework/styles/useStyles';
import { skuOf } from '@/state/cart/productLine';
import { unitPriceText } from '@/state/catalog/unitPrice';
import { useProductFlags } from '@/state/catalog/useProductFlags';
import { isKit } from '@/state/product/isKit';
import type { ProductDetailViewModel } from '@/state/product/useProductDetail';
import { useWarrantyChoice } from '@/state/warranty/useWarrantyChoice';
import {
  InViewScroll,
  type InViewScrollHandle,
} from '@/store/components/common/InView/InViewScroll';
import { Text } from '@/store/components/common/primitives';
import { colours } from '@/theme/looks';

import { SaveFromPage } from '../SaveToList/SaveToList';
import { BenefitsPDP } from '../ExpressStore/BenefitsPDP';
import { ButtonPDPVrumo } from '../ExpressStore/ButtonPDPVrumo';
import { HeaderCustom } from '../HeaderCustom/HeaderCustom';
import { FractionalProducts } from '../KitProducts/FractionalProducts';
import { SliderImage } from '../MediaSlider/SliderImage';
import { PayXGetYFlag } from '../ProductCard/PayXGetYFlag';
import type { RestrictedMessages } from '../ProductList/types';
import { ProductPersonalizeCrosselling } from '../ProductShowcase/ProductPersonalizeCrosselling';
import { ProductPersonalizeUpselling } from '../ProductShowcase/ProductPersonalizeUpselling';
import { AddWarrantyButton, AwaitedWarranty } from './AddWarrantyButton';
import { BarNote } from './BarNote';
import { BottomBar } from './BottomBar';
import { KeptHeight } from './KeptHeight';
import { PageProblem } from './notes';
import { PageWaiting } from './PageWaiting';
import { PdpRestrictionBanner } from './PdpRestrictionBanner';
import { AwaitedPrices, ProductPrices, SoldBy } from './ProductPrices';
import { SkuSelectorOptions } from './SkuSelectorOptions';
import { TabsDescription } from './TabsDescription';

export interface PageSettings {
  /** The name of the page's sheet. */
  style: string;
  /** The sheet of the flags that lie over its pictures. */
  stylesProductList: string;
  restrictedMessages?: RestrictedMessages;
}

interface ProductDetailProps {
  page: ProductDetailViewModel;
  settings: PageSettings;
}

/**
 * Everything about a product, from top to bottom. It begins with what the tapped card knew, and the rest is added below
 * once the whole product has come.
 */
export function ProductDetail({ page, settings }: ProductDetailProps) {
  const { infoProduct: shown, problem, retry } = page;
  const sheet = useStyles(settings.style);
  return (
    <View style={styles.page}>
      <HeaderCustom
        props={{
          style: 'header-pdp',
          headerTitle: problem === 'missing' ? '' : (shown?.name ?? ''),
          iconLeftLogicGoBack: true,
          iconNameLeft: 'BackIcon',
          iconCart: true,
          colorIcon: colours.choice,
          pathNewPDP: '/product',
        }}
      />
      {problem === 'missing' || (problem && !shown?.price) ? (
        <PageProblem problem={problem} retry={retry} isExpress={page.isExpress} />
      ) : shown ? (
        <Body page={page} shown={shown} settings={settings} />
      ) : (
        <>
          <PageWaiting sheet={sheet} />
          <BarNote sheet={sheet} retry={retry} />
        </>
      )}
    </View>
  );
}

interface BodyProps extends ProductDetailProps {
  shown: NonNullable<ProductDetailViewModel['infoProduct']>;
}

function Body({ page, shown, settings }: BodyProps) {
  const { product, isVrumo, categories } = page;
  const sheet = useStyles(settings.style);
  const flagSheet = useStyles(settings.stylesProductList);
  const flagsFiltered = useProductFlags();
  const hasPainted = useHasPainted();
  const scroll = useRef<InViewScrollHandle>(null);
  const parts = useRef<View>(null);
  // Kits have no warranty of their own.
  const warranty = useWarrantyChoice(shown, !(product && isKit(product)));
  const isPriced = !!(product || shown.price);
  // An empty line keeps the place of the unit price until that has come.
  const unitPrice = unitPriceText(shown) ?? (!isPriced && shown.unitMeasurement && ' ');
  const shelf = product && { itemId: product.id, categories, style: settings.style };

  return (
    <>
      <InViewScroll
        ref={scroll}
        style={[sheet.detailContainer, styles.scroll]}
        contentContainerStyle={styles.content}
      >
        <SliderImage
          images={(shown.images ?? []).map(({ url }) => url)}
          style={settings.style}
          infoProduct={shown}
          flagsFiltered={flagsFiltered}
          Style={flagSheet}
        />
        <View style={[sheet.containerDetailBackground, styles.details]}>
          <View style={sheet.infoContainer}>
            <Text style={sheet.textName}>{shown.name}</Text>
            <KeptHeight key={String(isPriced)}>
              {unitPrice ? <Text style={sheet.textPum}>{unitPrice}</Text> : null}
              <Text style={sheet.textSkuId}>Sku: {skuOf(shown)}</Text>
              {isPriced ? <ProductPrices product={shown} sheet={sheet} /> : <AwaitedPrices />}
              <PayXGetYFlag product={shown} style={sheet} />
              <SoldBy product={shown} sheet={sheet} />
            </KeptHeight>
            {hasPainted && (
              <>
                {page.fields.length > 0 && (
                  <SkuSelectorOptions
                    fields={page.fields}
                    product={product}
                    style={settings.style}
                    selectedSku={page.selectedSku}
                    sku={page.sku}
                    onStateChangeSelectedSku={page.onStateChangeSelectedSku}
                  />
                )}
                {page.isExpress && <BenefitsPDP style={sheet} />}
                {isVrumo && <ButtonPDPVrumo Style={sheet} product={shown} />}
                <SaveFromPage product={shown} sheet={sheet} />
                {warranty.offer && <AddWarrantyButton {...warranty.offer} {...warranty} />}
                {warranty.offer === undefined && <AwaitedWarranty />}
                <PdpRestrictionBanner
                  categories={[...categories, ...(product?.categories ?? [])]}
                  restrictedMessages={settings.restrictedMessages}
                />
                {product && (
                  <>
                    <FractionalProducts ref={parts} product={product} styles={sheet} />
                    <TabsDescription product={product} styles={sheet} />
                  </>
                )}
              </>
            )}
          </View>
          {shelf && (
            <>
              <ProductPersonalizeUpselling {...shelf} />
              <ProductPersonalizeCrosselling {...shelf} />
            </>
          )}
        </View>
      </InViewScroll>
      <BottomBar
        page={page}
        sheet={sheet}
        style={settings.style}
        warranty={warranty}
        showParts={() => scroll.current?.show(parts.current)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colours.ground },
  /** The sheet's margin is meant for a header that lies over the page. This header stands above the page. */
  scroll: { flex: 1, marginTop: 0 },
  content: { flexGrow: 1 },
  /** Reaches down to the bottom bar, even if the page is short. */
  details: { flexGrow: 1, paddingBottom: 16 },
});
