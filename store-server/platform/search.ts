import { slugOf } from '../catalog/slugOf';
import type { Call } from '../http/types';
import type { Area } from './area';
import { assortmentFor } from './assortmentFor';
import { countFacets } from './countFacets';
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
    topSearches: SearchSuggestions
    autocompleteSearchSuggestions(fullText: String!): SearchSuggestions
    productSuggestions(fullText: String!): ProductSuggestions
  }

  input SelectedFacetInput {
    key: String
    value: String
  }
  enum SimulationBehavior {
    default
  }
  enum Operator {
    and
    or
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
    "How many products it finds."
    count: Int
    attributes: [SearchAttribute]
  }
  type SearchAttribute {
    key: String
    value: String
    labelValue: String
  }
  type ProductSuggestions {
    count: Int
    products: [Product]
  }
`;

/** What people search most, as far as it begins like that and the store sells it. */
function suggestSearches(call: Call, beginning = '') {
  const { products } = assortmentFor(call);
  return call.store.catalog.topSearches
    .filter((term) => slugOf(term).startsWith(slugOf(beginning)))
    .map((term) => ({
      term,
      count: searchProducts(products, { fullText: term }).length,
      attributes: [],
    }))
    .filter(({ count }) => count > 0);
}

export const search: Area = {
  schema,

  resolvers: {
    productSearch({ from, to, salesChannel, ...search }, call) {
      const found = searchProducts(assortmentFor(call, salesChannel).products, search);
      return {
        recordsFiltered: found.length,
        products: found
          .slice(from, to + 1)
          .map((product) => presentProduct(product, call.url.origin)),
      };
    },
    facets: (search, call) => ({
      facets: countFacets(
        searchProducts(assortmentFor(call).products, search),
        search.selectedFacets ?? [],
      ),
    }),
    topSearches: (_, call) => ({ searches: suggestSearches(call) }),
    autocompleteSearchSuggestions: ({ fullText }, call) => ({
      searches: suggestSearches(call, fullText),
    }),
    productSuggestions({ fullText }, call) {
      const found = searchProducts(assortmentFor(call).products, {
        fullText,
        hideUnavailableItems: true,
      });
      return {
        count: found.length,
        products: found.slice(0, 5).map((product) => presentProduct(product, call.url.origin)),
      };
    },
  },
};
