import { View } from 'react-native';

import { settings } from '@/device/settings';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { pictureLink } from '@/state/machines/cmsManager/content/pictureLink';

import { ProductPersonalizeRecommender } from '../ProductShowcase/ProductPersonalizeRecommender';
import { ProductShowcase } from '../ProductShowcase/ProductShowcase';
import { listOf, type MenuPage, recommenderFilter } from './menuPages';

/** Only these have enough products for shelves of their own. */
const largeDepartments = [
  'medicamentos',
  'supermercado',
  'moda',
  'hogar',
  'electrodomesticos-y-tecnologia',
];

/** A shelf for each subcategory, below what suits the customer and what most people buy. */
export function Shelves({ page }: { page: MenuPage }) {
  const { values } = page;
  const { department } = values[0] ?? {};
  return (
    <View style={styles.shelves}>
      {department && largeDepartments.includes(department) && (
        <>
          <Recommended page={page} department={department} />
          <MostPopular page={page} department={department} />
        </>
      )}
      {values.map((entry, place) => (
        <ProductShowcase
          key={place}
          styles="slider-custom-category"
          props={{
            text: entry.name,
            textLink: 'Ver todas',
            redirecTo: listOf(entry),
            department: entry.department,
            category: entry.category,
            subCategory: entry.subCategory,
            collection: entry.collection,
            analyticsTag: entry.analyticsTag,
            stylesProductList: 'home-product-list-slider',
            categories: true,
          }}
        />
      ))}
    </View>
  );
}

const styles = { shelves: { paddingTop: 16 } };

interface ExtraShelfProps {
  page: MenuPage;
  department: string;
}

function Recommended({ page, department }: ExtraShelfProps) {
  const config = useCmsConfigStore(({ context }) => context?.configRecommender);
  if (!config?.showRecommenderForYouCategories) return null;
  return (
    <ProductPersonalizeRecommender
      props={{
        ...recommenderFilter(page),
        style: 'product-recommender-for-you',
        uriImage: config.uriImageRecommender ?? recommenderPicture,
        subTitleCopy: config.subTitleCopyRecommender ?? '',
        isActiveHeaderSubTitleCms: config.isActiveHeaderSubTitleCms ?? false,
        isActiveShowAnalytics: true,
        isActiveShowCaseCms: true,
        analyticsTag: `megamenu categoria 3 ${department} RecommenderForYou`,
      }}
    />
  );
}

const recommenderPicture = pictureLink('fondo-recomendados', settings.NORVANTA_ASSET_HOST);

function MostPopular({ page, department }: ExtraShelfProps) {
  const config = useCmsConfigStore(({ context }) => context?.configMostPopular);
  if (!config?.showMostPopularCategories) return null;
  return (
    <ProductShowcase
      styles="slider-custom-category"
      props={{
        text: config.text ?? '',
        description: (config.showDescription && config.description) || '',
        isMostPopular: true,
        department,
        category: page.values[0]?.category,
        category_l1: department,
        analyticsTag: `megamenu categoria 3 ${department} MostPopular`,
        stylesProductList: 'home-product-list-slider',
        categories: true,
      }}
    />
  );
}
