/*
 * Declares the parts of the GraphQL schema for services that this store lacks, and answers them
 * with nothing. The queries return empty results, so a screen that asks for them gets a normal
 * answer. The one mutation fails, since pretending that a request was filed would mislead the
 * customer.
 */
import type { Area } from './area';

/**
 * `extend` works because the frame in graphql.ts declares empty Query and Mutation types and all
 * areas are joined into one schema, where a type name may be defined only once. The fields are
 * spelled out although nothing fills them: a document that asks for an undeclared field is refused
 * as a whole, along with everything else in it. `OrganizationInput` is a scalar, so its content
 * isn't checked.
 */
const schema = /* GraphQL */ `
  extend type Query {
    getPickupPoints: PickupPoints
    reviewsByProductId(productId: String!, from: Int, to: Int, orderBy: String): Reviews
    getOrganizationsByEmail(email: String): [Organization]
    getCostCenterById(id: ID!): CostCenter
  }
  extend type Mutation {
    createOrganizationRequest(input: OrganizationInput!): OrganizationRequest
  }

  type PickupPoints {
    items: [PickupPoint]
    paging: Paging
    error: PickupError
  }
  type PickupPoint {
    id: ID
    isActive: Boolean
    name: String
    description: String
    formattedAddress: String
    instructions: String
    tagsLabel: [String]
    address: PickupAddress
    businessHours: [BusinessHours]
    pickupHolidays: [PickupHoliday]
    isThirdPartyPickup: Boolean
  }
  type PickupAddress {
    city: String
    complement: String
    country: String
    location: PickupLocation
    neighborhood: String
    number: String
    postalCode: String
    reference: String
    state: String
    street: String
  }
  type PickupLocation {
    latitude: Float
    longitude: Float
  }
  type BusinessHours {
    closingTime: String
    openingTime: String
    dayOfWeek: Int
  }
  type PickupHoliday {
    date: String
    hourBegin: String
    hourEnd: String
  }
  type Paging {
    page: Int
    perPage: Int
    total: Int
  }
  type PickupError {
    statusCode: Int
    message: String
  }

  type Reviews {
    data: [Review]
    range: ReviewRange
  }
  type Review {
    id: ID
    productId: ID
    rating: Float
    title: String
    text: String
    reviewerName: String
    location: String
    reviewDateTime: String
    verifiedPurchaser: Boolean
    sku: ID
    approved: Boolean
  }
  type ReviewRange {
    total: Int
    from: Int
    to: Int
  }

  scalar OrganizationInput
  type OrganizationRequest {
    id: ID
    href: String
    status: String
  }
  type Organization {
    costId: ID
    organizationName: String
    costCenterName: String
    organizationStatus: String
  }
  type CostCenter {
    name: String
    addresses: [CostCenterAddress]
    businessDocument: String
    phoneNumber: String
  }
  type CostCenterAddress {
    addressId: ID
    addressType: String
    addressQuery: String
    postalCode: String
    country: String
    receiverName: String
    city: String
    state: String
    street: String
    number: String
    complement: String
    neighborhood: String
    reference: String
  }
`;

/** What the platform can do and this store doesn't: points to pick an order up, reviews, business accounts. */
export const notOffered: Area = {
  schema,
  resolvers: {
    // `error` is left out, which GraphQL tells as null because the field is nullable.
    getPickupPoints: () => ({ items: [], paging: { page: 1, perPage: 0, total: 0 } }),
    // The arguments are ignored: whatever range is asked for, the one in the answer is zero
    // throughout.
    reviewsByProductId: () => ({ data: [], range: { total: 0, from: 0, to: 0 } }),
    // An empty list, unlike null, can be walked through without a check.
    getOrganizationsByEmail: () => [],
    // The field is nullable, so null is a valid answer and adds no error.
    getCostCenterById: () => null,
    createOrganizationRequest() {
      // This is a plain Error and not a `Refusal`, so `answerGraphQL` also logs a warning. The
      // field is nullable: the answer has null in its place beside the error, and keeps the status
      // 200.
      throw new Error('This store has no business accounts');
    },
  },
};
