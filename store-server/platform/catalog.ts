import { drawPicture } from '../catalog/drawPicture';
import { idOf } from '../catalog/idOf';
import type { Product, ShelfItem } from '../catalog/types';
import { genericError } from '../http/genericError';
import { json } from '../http/json';
import { Refusal } from '../http/Refusal';
import type { Answer, Call } from '../http/types';
import { drawVideo } from '../pages/drawVideo';
import type { Area } from './area';
import { assortmentFor } from './assortmentFor';
import { pictureAddress, uploadAddress } from './pictureAddress';
import { presentCategory } from './presentCategory';
import { fullName, presentProduct } from './presentProduct';
import { searchProducts } from './searchProducts';

const schema = /* GraphQL */ `
  extend type Query {
    product(
      slug: String
      identifier: ProductUniqueIdentifier
      regionId: String
      salesChannel: Int
    ): Product
    categories: [Category]
    productsByIdentifier(
      field: ProductUniqueIdentifierField!
      values: [ID!]
      salesChannel: String
    ): [Product]
    productRecommendations(
      identifier: ProductUniqueIdentifier
      type: CrossSelingInputEnum
    ): [Product]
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
  enum CrossSelingInputEnum {
    accessories
    buy
    similars
    suggestions
    view
    viewAndBought
  }
  enum ItemsFilter {
    ALL_AVAILABLE
  }
  enum InstallmentsCriteria {
    MAX_WITHOUT_INTEREST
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
    selectedProperties: [KeyValue]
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
    generalValues: [KeyValue]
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

/** How many products are looked up at the most. */
const mostFound = 50;

/** The products that one of the values names. */
function productsNamed(products: Product[], field: string, values: string[]): Product[] {
  const namesOf = identifiers[field]!;
  return products.filter((product) => namesOf(product).some((name) => values.includes(name)));
}

export const catalog: Area = {
  schema,

  resolvers: {
    product({ slug, identifier, salesChannel }, call) {
      const { field, value } = identifier ?? { field: 'slug', value: slug };
      const { products } = assortmentFor(call, salesChannel);
      const [product] = productsNamed(products, field, [value]);
      if (!product) throw new Error(`No product was found with requested ${field}`);
      return presentProduct(product, call.url.origin);
    },
    productsByIdentifier({ field, values, salesChannel }, call) {
      const { products } = assortmentFor(call, salesChannel);
      return productsNamed(products, field, values ?? [])
        .slice(0, mostFound)
        .map((product) => presentProduct(product, call.url.origin));
    },
    // Gives what sells best of the same kind, whatever sort of recommendation is asked for.
    productRecommendations({ identifier: { field, value } }, call) {
      const { products } = assortmentFor(call);
      const [product] = productsNamed(products, field, [value]);
      const query = product?.categories.at(-1)?.id;
      if (!query) return [];
      return searchProducts(products, { query, hideUnavailableItems: true })
        .filter((other) => other !== product)
        .slice(0, 10)
        .map((other) => presentProduct(other, call.url.origin));
    },
    categories: (_, { store }) =>
      store.catalog.departments.map((department) => presentCategory(department)),
  },

  routes: {
    'GET /api/catalog_system/pvt/sku/stockkeepingunitbyid/:id': ({ store, url, params }) => {
      const item = store.assortments['1'].shelf.get(params.id!);
      return item ? json(presentRecord(item, url.origin)) : genericError(404, 'SKU not found');
    },

    // Answers with the videos too, which GraphQL doesn't have.
    'GET /api/catalog_system/pub/products/search/': (call) => {
      const [, id = ''] = /^skuId:(\d+)$/.exec(call.url.searchParams.get('fq') ?? '') ?? [];
      const item = assortmentFor(call).shelf.get(id);
      return json(item ? [presentWithVideos(item, call.url.origin)] : []);
    },

    'GET /_pictures/:name.svg': sendPicture,
    'GET /_pictures/arquivos/ids/:id/:name.svg': sendUpload,
    // The web store's own uploads, which the app knows by these addresses.
    'GET /_pictures/arquivos/:name.png': sendPicture,
    'GET /_pictures/arquivos/:name.svg': sendPicture,

    // The page of the site that has the videos, which are known by their pictures.
    'GET /_videos/watch': sendVideo,
  },
};

const presentWithVideos = ({ product, sku }: ShelfItem, origin: string) => ({
  productId: product.id,
  productName: product.name,
  linkText: product.slug,
  items: [
    {
      itemId: sku.id,
      name: sku.name,
      images: sku.pictures.map((picture) => ({ imageUrl: uploadAddress(picture, origin) })),
      Videos: (sku.videos ?? []).map((video) => `${origin}/_videos/${encodeURIComponent(video)}`),
    },
  ],
});

/** One SKU as the platform's administration gives it, without a price. */
const presentRecord = ({ product, sku }: ShelfItem, origin: string) => ({
  Id: Number(sku.id),
  ProductId: Number(product.id),
  NameComplete: fullName(product, sku),
  BrandName: product.brand.name,
  DetailUrl: `/${product.slug}/p`,
  CategoriesFullPath: presentProduct(product, origin).categories,
  AvailableQuantity: sku.offer.stock,
  Images: sku.pictures.map((picture) => ({ ImageUrl: uploadAddress(picture, origin) })),
});

function sendVideo({ store, url }: Call): Answer {
  const video = url.searchParams.get('v') ?? '';
  const product = store.assortments['1'].products.find(({ skus }) =>
    skus.some(({ videos }) => videos?.includes(video)),
  );
  if (!product) throw new Refusal(404, `There is no video "${video}"`);
  return {
    headers: { 'Content-Type': 'text/html; charset=utf-8' },
    body: drawVideo({ title: product.name, picture: pictureAddress(video, url.origin) }),
  };
}

function sendPicture({ params }: Call): Answer {
  const picture = drawPicture(params.name!);
  if (!picture) throw new Refusal(404, `There is no picture "${params.name}"`);
  return {
    headers: { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' },
    body: picture,
  };
}

/** A picture of the catalogue: 1000 pixels wide, or in the size behind its id and filled up with white. */
function sendUpload(call: Call): Answer {
  const { id, name } = call.params;
  const [, own, width = 1000, height = width] = /^(\d+)(?:-(\d+)-(\d+))?$/.exec(id!) ?? [];
  if (own !== idOf(name!)) throw new Refusal(404, `There is no picture "${id}/${name}"`);
  const { body, ...answer } = sendPicture(call);
  const size = `width="${width}" height="${height}" style="background:#fff"`;
  return { ...answer, body: String(body).replace('<svg', `<svg ${size}`) };
}
