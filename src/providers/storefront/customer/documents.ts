/**
 * The GraphQL documents for opening, activating, entering and leaving a customer's account, and
 * for reading it. The selections for errors and tokens are shared as pieces of text, so the
 * answers that hold them have one shape for the code that reads them. What the customer types
 * travels as variables and is never written into a document.
 */
const userErrors = 'customerUserErrors { code field message }';
const token = 'customerAccessToken { accessToken expiresAt }';

export const customerCreateMutation = `
  mutation customerCreate($input: CustomerCreateInput!) {
    customerCreate(input: $input) {
      ${userErrors}
      customer { id }
    }
  }
`;

export const customerAccessTokenCreateMutation = `
  mutation customerAccessTokenCreate($input: CustomerAccessTokenCreateInput!) {
    customerAccessTokenCreate(input: $input) {
      ${token}
      ${userErrors}
    }
  }
`;

/**
 * The errors have another name here, `userErrors`, and no `code`, so the shared selection doesn't
 * fit.
 */
export const customerAccessTokenDeleteMutation = `
  mutation customerAccessTokenDelete($customerAccessToken: String!) {
    customerAccessTokenDelete(customerAccessToken: $customerAccessToken) {
      deletedAccessToken
      deletedCustomerAccessTokenId
      userErrors { field message }
    }
  }
`;

export const customerActivateMutation = `
  mutation customerActivate($id: ID!, $input: CustomerActivateInput!) {
    customerActivate(id: $id, input: $input) {
      customer { id }
      ${token}
      ${userErrors}
    }
  }
`;

/**
 * Takes the mailed link whole, where `customerActivate` needs an id and an input.
 */
export const customerActivateByUrlMutation = `
  mutation customerActivateByUrl($activationUrl: URL!, $password: String!) {
    customerActivateByUrl(activationUrl: $activationUrl, password: $password) {
      customer { id }
      ${token}
      ${userErrors}
    }
  }
`;

/**
 * The fields match `StorefrontCustomer` in `useCustomer.ts`: one that is added there has to be
 * asked for here too.
 */
export const getCustomerQuery = `
  query getCustomer($customerAccessToken: String!) {
    customer(customerAccessToken: $customerAccessToken) {
      id
      firstName
      lastName
      displayName
      email
      phone
      tags
      acceptsMarketing
      createdAt
    }
  }
`;
