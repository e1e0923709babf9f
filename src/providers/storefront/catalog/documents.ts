/**
 * Holds the GraphQL texts for products, collections, vendors, pages and the shop's name, with the
 * field lists they repeat kept as short strings. Both product searches spread productConnection,
 * so a search in the whole shop and one in a collection give products of the same form. Callers
 * fill the variables by name, so renaming one here means changing them as well.
 */
const image = 'originalSrc altText width height';
const money = 'amount currencyCode';
const pageInfo = 'pageInfo { hasNextPage hasPreviousPage }';

/**
 * Asks for one image and for no variants or options; normalizeProduct turns those two into empty
 * lists.
 */
export const productConnectionFragment = `
  fragment productConnection on ProductConnection {
    ${pageInfo}
    edges {
      node {
        id
        title
        vendor
        handle
        priceRange { minVariantPrice { ${money} } }
        images(first: 1) {
          ${pageInfo}
          edges { node { ${image} } }
        }
      }
    }
  }
`;

/**
 * The defaults hold for variables that are left out. That is how an unknown sort, for which
 * getSortVariables returns nothing, ends up ordered by relevance.
 */
export const getAllProductsQuery = `
  query getAllProducts(
    $first: Int = 250
    $query: String = ""
    $sortKey: ProductSortKeys = RELEVANCE
    $reverse: Boolean = false
  ) {
    products(first: $first, sortKey: $sortKey, reverse: $reverse, query: $query) {
      ...productConnection
    }
  }
  ${productConnectionFragment}
`;

/**
 * Products come back only when the id is a collection's. There is no $query here, so this request
 * doesn't narrow the products by text or brand. The sort keys are another enum than the shop-wide
 * search has, with CREATED in place of CREATED_AT.
 */
export const getCollectionProductsQuery = `
  query getProductsFromCollection(
    $categoryId: ID!
    $first: Int = 250
    $sortKey: ProductCollectionSortKeys = RELEVANCE
    $reverse: Boolean = false
  ) {
    node(id: $categoryId) {
      id
      ... on Collection {
        products(first: $first, sortKey: $sortKey, reverse: $reverse) { ...productConnection }
      }
    }
  }
  ${productConnectionFragment}
`;

/**
 * The field names are those that normalizeProduct takes apart; availableForSale and productType
 * reach its result unchanged.
 */
export const getProductQuery = `
  query getProductBySlug($slug: String!) {
    productByHandle(handle: $slug) {
      id
      handle
      availableForSale
      title
      productType
      vendor
      description
      descriptionHtml
      options { id name values }
      priceRange {
        maxVariantPrice { ${money} }
        minVariantPrice { ${money} }
      }
      variants(first: 250) {
        ${pageInfo}
        edges {
          node {
            id
            title
            sku
            availableForSale
            requiresShipping
            selectedOptions { name value }
            priceV2 { ${money} }
            compareAtPriceV2 { ${money} }
          }
        }
      }
      images(first: 250) {
        ${pageInfo}
        edges { node { ${image} } }
      }
    }
  }
`;

/**
 * Each edge carries its cursor: the last one, passed as $cursor, gets the next page as long as
 * hasNextPage is true. Without it the list starts from the beginning.
 */
export const getAllProductsPathtsQuery = `
  query getAllProductPaths($first: Int = 250, $cursor: String) {
    products(first: $first, after: $cursor) {
      ${pageInfo}
      edges { node { handle } cursor }
    }
  }
`;

/**
 * Vendors are read off the products, so a name comes once for each of its products and the caller
 * has to drop repeats, as getBrands does.
 */
export const getAllProductVendors = `
  query getAllProductVendors($first: Int = 250, $cursor: String) {
    products(first: $first, after: $cursor) {
      ${pageInfo}
      edges { node { vendor } cursor }
    }
  }
`;

/**
 * $first is required and has no default, unlike in the other lists.
 */
export const getSiteCollectionsQuery = `
  query getSiteCollections($first: Int!) {
    collections(first: $first) {
      edges { node { id title handle image { id src height width } } }
    }
  }
`;

export const getAllPagesQuery = `
  query getAllPages($first: Int = 250) {
    pages(first: $first) {
      edges { node { id title handle } }
    }
  }
`;

/**
 * For an id that is not a page's, only the id comes back.
 */
export const getPageQuery = `
  query getPage($id: ID!) {
    node(id: $id) {
      id
      ... on Page { title handle body bodySummary }
    }
  }
`;

export const getSiteInfoQuery = `
  query getSiteInfo {
    shop { name }
  }
`;
