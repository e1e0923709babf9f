import {
  categoryTree,
  clusters,
  installment,
  offerFragment,
  priceRange,
  properties,
  skuSpecifications,
  specificationGroups,
  teasers,
  variations,
} from './selections';

export const productSearch = `
  fragment ProductFragment on Product {
    productId description productName productReference brand brandId link categories categoryId
    ${clusters}
    ${priceRange}
    ${properties}
    ${specificationGroups}
    ${skuSpecifications}
  }
  fragment ItemFragment on SKU {
    itemId name
    ${variations}
    referenceId { Key Value }
    measurementUnit unitMultiplier
    images { imageId imageUrl imageText }
    sellers { commertialOffer { ${teasers} } }
  }
  fragment SellerFragment on Seller { sellerId sellerName sellerDefault }
  ${offerFragment}
  fragment InstallmentFragment on Installment { ${installment} }

  query productSearchV3(
    $queryFacets: String
    $query: String
    $map: String
    $fullText: String
    $selectedFacets: [SelectedFacetInput]
    $orderBy: String
    $from: Int
    $to: Int
    $hideUnavailableItems: Boolean = true
    $skusFilter: ItemsFilter = ALL_AVAILABLE
    $simulationBehavior: SimulationBehavior = default
    $installmentCriteria: InstallmentsCriteria = MAX_WITHOUT_INTEREST
    $productOriginVtex: Boolean = false
    $fuzzy: String
    $operator: Operator
    $searchState: String
    $excludedPaymentSystems: [String]
    $includedPaymentSystems: [String]
    $collection: String
    $priceRange: String
    $salesChannel: String
  ) {
    productSearch(
      map: $map
      query: $query
      fullText: $fullText
      selectedFacets: $selectedFacets
      orderBy: $orderBy
      from: $from
      to: $to
      hideUnavailableItems: $hideUnavailableItems
      simulationBehavior: $simulationBehavior
      productOriginVtex: $productOriginVtex
      fuzzy: $fuzzy
      operator: $operator
      searchState: $searchState
      collection: $collection
      priceRange: $priceRange
      salesChannel: $salesChannel
    ) @context(provider: "vtex.search-graphql") {
      products {
        ...ProductFragment
        items(filter: $skusFilter) {
          ...ItemFragment
          sellers {
            ...SellerFragment
            commertialOffer {
              ...CommertialOfferFragment
              Installments(
                criteria: $installmentCriteria
                excludedPaymentSystems: $excludedPaymentSystems
                includedPaymentSystems: $includedPaymentSystems
              ) { ...InstallmentFragment }
            }
          }
        }
        selectedProperties { key value }
      }
      recordsFiltered
    }
    facets(query: $queryFacets, selectedFacets: $selectedFacets, fullText: $fullText)
      @context(provider: "vtex.search-graphql") {
      facets {
        name
        values { id quantity name key value selected range { from to } link linkEncoded href }
      }
    }
  }`;

export const topSearches = `
  query topSearches {
    topSearches @context(provider: "vtex.search-graphql") { searches { term } }
  }`;

export const autocompleteSearchSuggestions = `
  query autocompleteSearchSuggestions($fullText: String!) {
    autocompleteSearchSuggestions(fullText: $fullText) @context(provider: "vtex.search-graphql") {
      searches { term count attributes { key value labelValue } }
    }
  }`;

export const productSuggestions = `
  ${offerFragment}

  query productSuggestions($fullText: String!) {
    productSuggestions(fullText: $fullText) @context(provider: "vtex.search-graphql") {
      count
      products {
        brand brandId cacheId categoryId categories description link linkText productId productName
        productReference titleTag metaTagDescription jsonSpecifications releaseDate
        ${categoryTree}
        items {
          images { imageUrl }
          sellers { commertialOffer { ...CommertialOfferFragment } sellerId sellerName }
          itemId unitMultiplier measurementUnit
          ${variations}
        }
        ${skuSpecifications}
      }
    }
  }`;
