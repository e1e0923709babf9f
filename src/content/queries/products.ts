import {
  categoryTree,
  clusters,
  installment,
  offer,
  offerFragment,
  priceRange,
  properties,
  skuSpecifications,
  specificationGroups,
  teasersWithValues,
  variations,
} from './selections';

export const getCategories = `
  query {
    categories @context(provider: "vtex.store-graphql") {
      id name slug
      children {
        id name slug
        children { id name slug }
      }
    }
  }`;

export const productQuery = `
  ${offerFragment}

  query product(
    $slug: String
    $identifier: ProductUniqueIdentifier
    $regionId: String
    $salesChannel: Int
  ) {
    product(
      slug: $slug
      identifier: $identifier
      regionId: $regionId
      salesChannel: $salesChannel
    ) @context(provider: "vtex.search-graphql") {
      cacheId productId description productName productReference linkText brand brandId link
      categoryId
      ${categoryTree}
      ${skuSpecifications}
      ${clusters}
      ${priceRange}
      ${properties}
      ${specificationGroups}
      items {
        itemId name nameComplete complementName ean
        referenceId { Key Value }
        kitItems {
          itemId amount
          product {
            brand categoryId description link linkText productId productName productReference
            categoryTree {
              cacheId href slug id name titleTag hasChildren metaTagDescription
              children { cacheId href slug id name titleTag metaTagDescription }
            }
            ${clusters}
            ${properties}
          }
          sku {
            itemId name nameComplete complementName measurementUnit unitMultiplier
            images { cacheId imageId imageLabel imageTag imageUrl imageText }
            sellers {
              sellerId sellerName addToCartLink sellerDefault
              commertialOffer { ...CommertialOfferFragment }
            }
          }
        }
        ${variations}
        measurementUnit unitMultiplier
        images { cacheId imageId imageTag imageUrl }
        sellers {
          sellerId sellerName sellerDefault
          commertialOffer { ${offer} Installments { ${installment} } }
        }
      }
      itemMetadata { items { assemblyOptions { id name inputValues { domain } } } }
    }
  }`;

export const productRecommendations = `
  ${offerFragment}

  query ProductRecommendations($identifier: ProductUniqueIdentifier, $type: CrossSelingInputEnum) {
    productRecommendations(identifier: $identifier, type: $type)
      @context(provider: "vtex.search-graphql") {
      cacheId productId productName productReference description link linkText brand brandId
      categories
      ${priceRange}
      ${specificationGroups}
      ${skuSpecifications}
      items {
        name itemId measurementUnit unitMultiplier
        referenceId { Value }
        images { imageId imageLabel imageTag imageUrl imageText }
        ${variations}
        sellers {
          sellerId sellerName addToCartLink sellerDefault
          commertialOffer { ...CommertialOfferFragment }
        }
      }
      ${clusters}
      properties { name values }
    }
  }`;

export const reviews = `
  query ReviewsByProductId($productId: String!, $from: Int, $to: Int, $orderBy: String)
  @context(provider: "vtex.reviews-and-ratings") {
    reviewsByProductId(productId: $productId, from: $from, to: $to, orderBy: $orderBy) {
      data {
        id productId rating title text reviewerName location reviewDateTime verifiedPurchaser sku
        approved
      }
      range { total from to }
    }
  }`;

/**
 * Looks the same values up twice: under "bySku" as that field, and under "byId" as product ids, unless they are
 * known to be none.
 */
const productsByIdentifier = (bySku: 'sku' | 'id') => `
  query ProductsByIdentifier($values: [ID!], $onlySkus: Boolean = false) {
    bySku: ${productsWhose(bySku)}
    byId: ${productsWhose('id', '@skip(if: $onlySkus)')}
  }`;

const productsWhose = (field: 'sku' | 'id', unless = '') => `
  productsByIdentifier(field: ${field}, values: $values)
  @context(provider: "vtex.search-graphql") ${unless} {
    productId productName categories linkText link brand
    items {
      itemId name ean measurementUnit unitMultiplier
      images { imageId imageLabel imageUrl imageText }
      ${variations}
      sellers {
        sellerId sellerName
        commertialOffer {
          Price ListPrice AvailableQuantity PriceWithoutDiscount
          ${teasersWithValues}
        }
      }
    }
    clusterHighlights { id name }
    ${skuSpecifications}
    ${properties}
  }`;

export const getProductsByIdentifier = productsByIdentifier('sku');
export const getProductsByIdentifieID = productsByIdentifier('id');

export const getProductsByIdentifierSC = `
  query ProductsByIdentifier($values: [ID!], $sc: String!) {
    productsByIdentifier(field: sku, values: $values, salesChannel: $sc)
      @context(provider: "vtex.search-graphql") {
      items { itemId }
    }
  }`;
