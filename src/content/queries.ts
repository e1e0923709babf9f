/** The GraphQL documents that hook templates name. */
export const vtexDefaultQueries: Record<string, string> = {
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

/** The documents of the chain's own; one takes the place of a default document of its name. */
export const customQueries: Record<string, string> = {};
