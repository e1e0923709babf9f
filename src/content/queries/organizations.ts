/** Customers who buy for a business. */

export const createOrganization = `
  mutation createOrganizationRequest($input: OrganizationInput!) {
    createOrganizationRequest(input: $input) @context(provider: "vtex.b2b-organizations-graphql") {
      id href status
    }
  }`;

export const getOrganizationsByEmail = `
  query getOrganizationsByEmail($email: String) {
    getOrganizationsByEmail(email: $email) @context(provider: "vtex.b2b-organizations-graphql") {
      costId organizationName costCenterName organizationStatus
    }
  }`;

export const getCostCenterById = `
  query getCostCenterById($id: ID!) {
    getCostCenterById(id: $id) @context(provider: "vtex.b2b-organizations-graphql") {
      name
      addresses {
        addressId addressType addressQuery postalCode country receiverName city state street number
        complement neighborhood reference
      }
      businessDocument phoneNumber
    }
  }`;
