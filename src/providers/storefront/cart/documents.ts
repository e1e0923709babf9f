/**
 * Holds the GraphQL texts that open, change and read a checkout. They share the checkoutDetails
 * fragment, so normalizeCart gets the same fields whichever operation ran. GraphQL wants a
 * fragment defined in the document that spreads it, which is why each operation ends with the
 * fragment's text.
 */
export const checkoutDetailsFragment = `
  fragment checkoutDetails on Checkout {
    id
    webUrl
    subtotalPriceV2 { amount currencyCode }
    totalTaxV2 { amount currencyCode }
    totalPriceV2 { amount currencyCode }
    completedAt
    createdAt
    taxesIncluded
    lineItems(first: 250) {
      pageInfo { hasNextPage hasPreviousPage }
      edges {
        node {
          id
          title
          quantity
          variant {
            id
            sku
            title
            selectedOptions { name value }
            image { originalSrc altText width height }
            priceV2 { amount currencyCode }
            compareAtPriceV2 { amount currencyCode }
            product { handle }
          }
        }
      }
    }
  }
`;

/**
 * What each mutation asks back, in the form of CheckoutAnswer. The spread in it resolves only
 * because the mutations append checkoutDetailsFragment after their bodies.
 */
const outcome = `
  checkoutUserErrors { code field message }
  checkout { ...checkoutDetails }
`;

export const checkoutCreateMutation = `
  mutation checkoutCreate($input: CheckoutCreateInput = {}) {
    checkoutCreate(input: $input) { ${outcome} }
  }
  ${checkoutDetailsFragment}
`;

export const checkoutLineItemAddMutation = `
  mutation checkoutLineItemAdd($checkoutId: ID!, $lineItems: [CheckoutLineItemInput!]!) {
    checkoutLineItemsAdd(checkoutId: $checkoutId, lineItems: $lineItems) { ${outcome} }
  }
  ${checkoutDetailsFragment}
`;

export const checkoutLineItemUpdateMutation = `
  mutation checkoutLineItemUpdate($checkoutId: ID!, $lineItems: [CheckoutLineItemUpdateInput!]!) {
    checkoutLineItemsUpdate(checkoutId: $checkoutId, lineItems: $lineItems) { ${outcome} }
  }
  ${checkoutDetailsFragment}
`;

export const checkoutLineItemRemoveMutation = `
  mutation checkoutLineItemRemove($checkoutId: ID!, $lineItemIds: [ID!]!) {
    checkoutLineItemsRemove(checkoutId: $checkoutId, lineItemIds: $lineItemIds) { ${outcome} }
  }
  ${checkoutDetailsFragment}
`;

/**
 * The checkout is looked up through the general node field, so the answer comes under `node` and
 * carries no user errors.
 */
export const getCheckoutQuery = `
  query getCheckout($checkoutId: ID!) {
    node(id: $checkoutId) { ...checkoutDetails }
  }
  ${checkoutDetailsFragment}
`;
