import { drawPicture } from '../catalog/drawPicture';
import { isSoldIn } from '../catalog/isSoldIn';
import type { Product } from '../catalog/types';
import { Refusal } from '../http/Refusal';
import type { Area } from './area';
import { countFacets } from './countFacets';
import { presentCategory } from './presentCategory';
import { presentProduct } from './presentProduct';
import { searchProducts } from './searchProducts';

const schema = /* GraphQL */ `
  extend type Query {
    productSearch(
      query: String
      map: String
      fullText: String
      selectedFacets: [SelectedFacetInput]
      "Positions in the whole list, both included."
      from: Int = 0
      to: Int = 9
      orderBy: String
      collection: String
      priceRange: String
      salesChannel: String
      hideUnavailableItems: Boolean
      simulationBehavior: SimulationBehavior
      productOriginVtex: Boolean
      fuzzy: String
      operator: Operator
      searchState: String
    ): ProductSearch
    facets(
      query: String
      map: String
      fullText: String
      selectedFacets: [SelectedFacetInput]
    ): Facets
    product(
      slug: String
      identifier: ProductUniqueIdentifier
      regionId: String
      salesChannel: Int
    ): Product
    categories: [Category]
    topSearches: SearchSuggestions
  }

  input SelectedFacetInput {
    key: String
    value: String
  }
  input ProductUniqueIdentifier {
    field: ProductUniqueIdentifierField!
    value: ID!
  }
  enum ProductUniqueIdentifierField {
    id
    slug
    sku
    ean
    reference
  }
  enum SimulationBehavior {
    default
  }
  enum Operator {
    and
    or
  }
  enum ItemsFilter {
    ALL_AVAILABLE
  }
  enum InstallmentsCriteria {
    MAX_WITHOUT_INTEREST
  }

  type ProductSearch {
    products: [Product]
    recordsFiltered: Int
  }
  type Facets {
    facets: [Facet]
  }
  type Facet {
    name: String
    values: [FacetValue]
  }
  type FacetValue {
    id: ID
    key: String
    value: String
    name: String
    quantity: Int
    selected: Boolean
    range: NumberRange
    link: String
    linkEncoded: String
    href: String
  }
  type NumberRange {
    from: Float
    to: Float
  }
  type SearchSuggestions {
    searches: [SearchSuggestion]
  }
  type SearchSuggestion {
    term: String
  }

  type Category {
    cacheId: ID
    id: ID
    name: String
    slug: String
    href: String
    titleTag: String
    metaTagDescription: String
    hasChildren: Boolean
    children: [Category]
  }

  type Product {
    cacheId: ID
    productId: ID
    productName: String
    productReference: String
    description: String
    titleTag: String
    metaTagDescription: String
    jsonSpecifications: String
    releaseDate: String
    brand: String
    brandId: ID
    link: String
    linkText: String
    categories: [String]
    categoryId: ID
    categoryTree: [Category]
    productClusters: [ProductCluster]
    clusterHighlights: [ProductCluster]
    properties: [Property]
    specificationGroups: [SpecificationGroup]
    skuSpecifications: [SkuSpecification]
    selectedProperties: [SelectedProperty]
    priceRange: PriceRanges
    items(filter: ItemsFilter): [SKU]
    itemMetadata: ItemMetadata
  }
  type ProductCluster {
    id: ID
    name: String
  }
  type Property {
    name: String
    originalName: String
    values: [String]
  }
  type SpecificationGroup {
    name: String
    originalName: String
    specifications: [Property]
  }
  type SkuSpecification {
    field: Specification
    values: [Specification]
  }
  type Specification {
    name: String
    originalName: String
  }
  type SelectedProperty {
    key: String
    value: String
  }
  type PriceRanges {
    sellingPrice: PriceRange
    listPrice: PriceRange
  }
  type PriceRange {
    lowPrice: Float
    highPrice: Float
  }
  type ItemMetadata {
    items: [ItemMetadataUnit]
  }
  type ItemMetadataUnit {
    assemblyOptions: [AssemblyOption]
  }
  type AssemblyOption {
    id: ID
    name: String
    inputValues: [InputValue]
  }
  type InputValue {
    domain: [String]
  }

  type SKU {
    itemId: ID
    name: String
    nameComplete: String
    complementName: String
    ean: String
    referenceId: [Reference]
    measurementUnit: String
    unitMultiplier: Float
    variations: [Variation]
    kitItems: [KitItem]
    images: [Image]
    sellers: [Seller]
  }
  type Reference {
    Key: String
    Value: String
  }
  type Variation {
    name: String
    values: [String]
  }
  type KitItem {
    itemId: ID
    amount: Int
    product: Product
    sku: SKU
  }
  type Image {
    cacheId: ID
    imageId: ID
    imageLabel: String
    imageTag: String
    imageText: String
    imageUrl: String
  }
  type Seller {
    sellerId: ID
    sellerName: String
    sellerDefault: Boolean
    addToCartLink: String
    commertialOffer: Offer
  }

  "Money is in pesos."
  type Offer {
    Price: Float
    ListPrice: Float
    spotPrice: Float
    PriceWithoutDiscount: Float
    Tax: Float
    taxPercentage: Float
    RewardValue: Float
    PriceValidUntil: String
    AvailableQuantity: Float
    discountHighlights: [Discount]
    teasers: [Teaser]
    Installments(
      criteria: InstallmentsCriteria
      excludedPaymentSystems: [String]
      includedPaymentSystems: [String]
    ): [Installment]
  }
  type Discount {
    name: String
  }
  type Teaser {
    name: String
    conditions: TeaserConditions
    effects: TeaserEffects
  }
  type TeaserConditions {
    minimumQuantity: Int
    parameters: [TeaserValue]
  }
  type TeaserEffects {
    parameters: [TeaserValue]
  }
  type TeaserValue {
    name: String
    value: String
  }
  type Installment {
    Value: Float
    InterestRate: Float
    TotalValuePlusInterestRate: Float
    NumberOfInstallments: Int
    Name: String
    PaymentSystemName: String
  }
`;

const identifiers: Record<string, (product: Product) => string[]> = {
  id: (product) => [product.id],
  reference: (product) => [product.id],
  slug: (product) => [product.slug],
  sku: (product) => product.skus.map((sku) => sku.id),
  ean: (product) => product.skus.map((sku) => sku.ean),
};

export const catalog: Area = {
  schema,

  resolvers: {
    productSearch({ from, to, ...search }, { store, url }) {
      const found = searchProducts(store.catalog.products, search);
      return {
        recordsFiltered: found.length,
        products: found.slice(from, to + 1).map((product) => presentProduct(product, url.origin)),
      };
    },
    facets: (search, { store }) => ({
      facets: countFacets(searchProducts(store.catalog.products, search), search.selectedFacets),
    }),
    product({ slug, identifier, salesChannel }, { store, url }) {
      const { field, value } = identifier ?? { field: 'slug', value: slug };
      const product = store.catalog.products.find(
        (product) =>
          identifiers[field]?.(product).includes(value) && isSoldIn(product, String(salesChannel)),
      );
      return product && presentProduct(product, url.origin);
    },
    categories: (_, { store }) =>
      store.catalog.departments.map((department) => presentCategory(department)),
    topSearches: (_, { store }) => ({
      searches: store.catalog.topSearches.map((term) => ({ term })),
    }),
  },

  routes: {
    'GET /_pictures/:name.svg': ({ params }) => {
      const picture = drawPicture(params.name!);
      if (!picture) throw new Refusal(404, `There is no picture "${params.name}"`);
      return {
        headers: { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' },
        body: picture,
      };
    },
  },
};
