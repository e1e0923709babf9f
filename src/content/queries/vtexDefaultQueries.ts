/** The GraphQL documents that hook templates name. */
export const vtexDefaultQueries = {
  productSearch: `
    query productSearchV3($selectedFacets: [SelectedFacetInput], $from: Int, $to: Int) {
      productSearch(selectedFacets: $selectedFacets, from: $from, to: $to)
        @context(provider: "vtex.search-graphql") {
        products {
          productId
          productName
          linkText
          items {
            images { imageUrl }
            sellers { commertialOffer { Price ListPrice } }
          }
        }
      }
    }`,
};
