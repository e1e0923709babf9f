import { profileSelection } from '@/state/address/requests/profileSelection';

export const getCustomerQuery = `
  query profile($customFields: String) {
    profile(customFields: $customFields) @context(provider: "vtex.store-graphql") {
      id firstName lastName document email
      addresses { ${profileSelection} }
      gender birthDate homePhone
      customFields { key value }
    }
  }`;

export const updateProfile = `
  mutation UpdateProfile($fields: ProfileInput, $customFields: [ProfileCustomFieldInput]) {
    updateProfile(fields: $fields, customFields: $customFields)
      @context(provider: "vtex.store-graphql") {
      firstName lastName document birthDate gender homePhone
      customFields { key value }
    }
  }`;

export const redefinePassword = `
  mutation redefinePassword(
    $email: String!
    $currentPassword: String!
    $newPassword: String!
    $vtexIdVersion: String
  ) {
    redefinePassword(
      email: $email
      currentPassword: $currentPassword
      newPassword: $newPassword
      vtexIdVersion: $vtexIdVersion
    )
  }`;

export const oAuth = `
  mutation oAuth($provider: String!, $redirectUrl: String!) {
    oAuth(provider: $provider, redirectUrl: $redirectUrl)
  }`;

export const getUserAddresses = `
  query {
    profile @context(provider: "vtex.store-graphql") {
      email firstName
      addresses { ${profileSelection} }
    }
  }`;

export const saveUserAddress = `
  mutation saveAddress($address: AddressInput!) {
    saveAddress(address: $address) @context(provider: "vtex.store-graphql") {
      state city id addressName addressId
    }
  }`;

export const updateAddress = `
  mutation updateAddress($id: String, $fields: AddressInput) {
    updateAddress(id: $id, fields: $fields) @context(provider: "vtex.store-graphql") {
      email firstName
      addresses { ${profileSelection} }
    }
  }`;

export const deleteAddress = `
  mutation deleteAddress($id: String) {
    deleteAddress(id: $id) @context(provider: "vtex.store-graphql") {
      addresses { ${profileSelection} }
    }
  }`;

/** Where an address lies. */
export const getAddress = `
  query Address($city: String!, $street: String!) {
    address(city: $city, street: $street) @context(provider: "norvanta.norvanta-graphql") {
      status geoCoordinates neighborhood postalCode codeDane state excludeZone dirtrad
    }
  }`;

export const getDocuments = `
  query Documents($acronym: String, $fields: [String], $where: String, $page: Int = 1) {
    documents(acronym: $acronym, fields: $fields, where: $where, page: $page, pageSize: 100)
      @context(provider: "vtex.store-graphql") {
      id
      fields { key value }
    }
  }`;

export const createDocument = `
  mutation CreateDocument($acronym: String!, $document: DocumentInput) {
    createDocument(acronym: $acronym, document: $document)
      @context(provider: "vtex.store-graphql") {
      cacheId id href documentId
    }
  }`;

export const updateDocument = `
  mutation UpdateDocument($acronym: String!, $document: DocumentInput) {
    updateDocument(acronym: $acronym, document: $document)
      @context(provider: "vtex.store-graphql") {
      cacheId id href documentId
    }
  }`;
