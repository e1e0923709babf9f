import { buildSchema } from 'graphql';

/** As much of the storefront service's interface as the documents use. */
export const schema = buildSchema(`
  scalar URL
  scalar DateTime
  scalar Decimal

  interface Node { id: ID! }
  type PageInfo { hasNextPage: Boolean! hasPreviousPage: Boolean! }
  type MoneyV2 { amount: Decimal! currencyCode: String! }
  type Image { id: ID originalSrc: URL! src: URL! altText: String width: Int height: Int }
  type ImageEdge { node: Image! }
  type ImageConnection { pageInfo: PageInfo! edges: [ImageEdge!]! }
  type SelectedOption { name: String! value: String! }

  type Product implements Node {
    id: ID!
    handle: String!
    availableForSale: Boolean!
    title: String!
    productType: String!
    vendor: String!
    description: String!
    descriptionHtml: String!
    options: [ProductOption!]!
    priceRange: ProductPriceRange!
    variants(first: Int): ProductVariantConnection!
    images(first: Int): ImageConnection!
  }
  type ProductOption { id: ID! name: String! values: [String!]! }
  type ProductPriceRange { maxVariantPrice: MoneyV2! minVariantPrice: MoneyV2! }
  type ProductEdge { node: Product! cursor: String! }
  type ProductConnection { pageInfo: PageInfo! edges: [ProductEdge!]! }
  type ProductVariant implements Node {
    id: ID!
    sku: String
    title: String!
    availableForSale: Boolean!
    requiresShipping: Boolean!
    selectedOptions: [SelectedOption!]!
    image: Image
    priceV2: MoneyV2!
    compareAtPriceV2: MoneyV2
    product: Product!
  }
  type ProductVariantEdge { node: ProductVariant! }
  type ProductVariantConnection { pageInfo: PageInfo! edges: [ProductVariantEdge!]! }
  enum ProductSortKeys { RELEVANCE PRICE BEST_SELLING CREATED_AT }
  enum ProductCollectionSortKeys { RELEVANCE PRICE BEST_SELLING CREATED }

  type Collection implements Node {
    id: ID!
    title: String!
    handle: String!
    image: Image
    products(first: Int, sortKey: ProductCollectionSortKeys, reverse: Boolean): ProductConnection!
  }
  type CollectionEdge { node: Collection! }
  type CollectionConnection { edges: [CollectionEdge!]! }
  type Page implements Node { id: ID! title: String! handle: String! body: String! bodySummary: String! }
  type PageEdge { node: Page! }
  type PageConnection { edges: [PageEdge!]! }
  type Shop { name: String! }

  type Checkout implements Node {
    id: ID!
    webUrl: URL!
    subtotalPriceV2: MoneyV2!
    totalTaxV2: MoneyV2!
    totalPriceV2: MoneyV2!
    completedAt: DateTime
    createdAt: DateTime!
    taxesIncluded: Boolean!
    lineItems(first: Int): CheckoutLineItemConnection!
  }
  type CheckoutLineItem implements Node { id: ID! title: String! quantity: Int! variant: ProductVariant }
  type CheckoutLineItemEdge { node: CheckoutLineItem! }
  type CheckoutLineItemConnection { pageInfo: PageInfo! edges: [CheckoutLineItemEdge!]! }
  type CheckoutUserError { code: String field: [String!] message: String! }
  type CheckoutPayload { checkout: Checkout checkoutUserErrors: [CheckoutUserError!]! }
  input CheckoutCreateInput { lineItems: [CheckoutLineItemInput!] }
  input CheckoutLineItemInput { variantId: ID! quantity: Int! }
  input CheckoutLineItemUpdateInput { id: ID variantId: ID quantity: Int }

  type Customer {
    id: ID!
    firstName: String
    lastName: String
    displayName: String!
    email: String
    phone: String
    tags: [String!]!
    acceptsMarketing: Boolean!
    createdAt: DateTime!
  }
  type CustomerAccessToken { accessToken: String! expiresAt: DateTime! }
  type CustomerUserError { code: String field: [String!] message: String! }
  type UserError { field: [String!] message: String! }
  type CustomerPayload {
    customer: Customer
    customerAccessToken: CustomerAccessToken
    customerUserErrors: [CustomerUserError!]!
  }
  type CustomerAccessTokenDeletePayload {
    deletedAccessToken: String
    deletedCustomerAccessTokenId: String
    userErrors: [UserError!]!
  }
  input CustomerCreateInput { firstName: String lastName: String email: String! password: String! }
  input CustomerAccessTokenCreateInput { email: String! password: String! }
  input CustomerActivateInput { activationToken: String! password: String! }

  type Query {
    node(id: ID!): Node
    products(
      first: Int
      after: String
      sortKey: ProductSortKeys
      reverse: Boolean
      query: String
    ): ProductConnection!
    productByHandle(handle: String!): Product
    collections(first: Int): CollectionConnection!
    pages(first: Int): PageConnection!
    customer(customerAccessToken: String!): Customer
    shop: Shop!
  }

  type Mutation {
    checkoutCreate(input: CheckoutCreateInput!): CheckoutPayload
    checkoutLineItemsAdd(checkoutId: ID!, lineItems: [CheckoutLineItemInput!]!): CheckoutPayload
    checkoutLineItemsUpdate(checkoutId: ID!, lineItems: [CheckoutLineItemUpdateInput!]!): CheckoutPayload
    checkoutLineItemsRemove(checkoutId: ID!, lineItemIds: [ID!]!): CheckoutPayload
    customerCreate(input: CustomerCreateInput!): CustomerPayload
    customerAccessTokenCreate(input: CustomerAccessTokenCreateInput!): CustomerPayload
    customerAccessTokenDelete(customerAccessToken: String!): CustomerAccessTokenDeletePayload
    customerActivate(id: ID!, input: CustomerActivateInput!): CustomerPayload
    customerActivateByUrl(activationUrl: URL!, password: String!): CustomerPayload
  }
`);
