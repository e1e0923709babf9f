const totalizers = 'totalizers { id name value }';
const message = 'code text status';
const address = `
  addressId addressType city complement country neighborhood number postalCode receiverName
  reference state street isDisposable geoCoordinates`;
const clientProfileData =
  'clientProfileData { email firstName lastName document documentType phone isValid }';

export const orderForm = `
  query orderForm($orderFormId: ID) {
    orderForm(orderFormId: $orderFormId) @context(provider: "vtex.checkout-graphql") {
      id
      customData { customApps { id major fields } }
      items { productId }
      canEditData loggedIn userProfileId userType
      marketingData {
        utmCampaign utmMedium utmSource utmiCampaign utmiPart utmiPage coupon marketingTags
      }
      ${totalizers}
      shipping {
        countries
        availableAddresses { ${address} }
        selectedAddress { ${address} }
        deliveryOptions { id deliveryChannel price estimate isSelected }
        pickupOptions {
          id
          address { ${address} }
          deliveryChannel price estimate isSelected friendlyName additionalInfo storeDistance
          transitTime
          businessHours { dayNumber closed closingTime openingTime }
        }
        isValid
      }
      ${clientProfileData}
      clientPreferencesData { locale optInNewsletter }
      messages { couponMessages { code } generalMessages { ${message} } }
      value allowManualPrice
    }
  }`;

export const orderFormQuery = `
  query orderForm($orderFormId: ID, $refreshOutdatedData: Boolean) {
    orderForm(orderFormId: $orderFormId, refreshOutdatedData: $refreshOutdatedData)
      @context(provider: "vtex.checkout-graphql") {
      items {
        id quantity uniqueId availability name productCategories price sellingPrice listPrice
        imageUrls { at1x at2x at3x }
        seller
        attachments { name content }
        additionalInfo { brandName }
        unitMultiplier skuName
        skuSpecifications { fieldName fieldValues }
        detailUrl measurementUnit
        offerings { id name price type attachmentOfferings { name required schema } }
      }
      ${totalizers}
      openTextField { value }
    }
  }`;

export const addToCart = `
  mutation addToCart(
    $orderFormId: ID
    $items: [ItemInput]
    $marketingData: MarketingDataInput
    $salesChannel: String
    $allowedOutdatedData: [String!]
  ) {
    addToCart(
      orderFormId: $orderFormId
      items: $items
      marketingData: $marketingData
      salesChannel: $salesChannel
      allowedOutdatedData: $allowedOutdatedData
    ) @context(provider: "vtex.checkout-graphql") {
      id
      ${totalizers}
      items { id uniqueId quantity }
    }
  }`;

export const updateItemsOrderForm = `
  mutation updateItems($orderFormId: ID, $orderItems: [ItemInput]) {
    updateItems(orderFormId: $orderFormId, orderItems: $orderItems)
      @context(provider: "vtex.checkout-graphql") {
      id
      ${totalizers}
      items { id uniqueId quantity }
      messages { generalMessages { ${message} } couponMessages { ${message} } }
    }
  }`;

export const updateProfileOrderForm = `
  mutation UpdateOrderFormProfile($orderFormId: ID, $input: UserProfileInput!) {
    updateOrderFormProfile(orderFormId: $orderFormId, input: $input)
      @context(provider: "vtex.checkout-graphql") {
      id userProfileId loggedIn
      shipping { availableAddresses { addressId } selectedAddress { ${address} } }
      ${clientProfileData}
    }
  }`;

export const updateSelectedAddress = `
  mutation UpdateSelectedAddress($orderFormId: ID, $input: AddressInput!) {
    updateSelectedAddress(orderFormId: $orderFormId, input: $input)
      @context(provider: "vtex.checkout-graphql") {
      id
      shipping { selectedAddress { addressId city } }
    }
  }`;

const shippingAddress = `
  id neighborhood complement number street postalCode city reference addressName addressType
  geoCoordinates state receiverName country`;

export const updateOrderFormShipping = `
  mutation updateOrderFormShipping($orderFormId: String, $address: OrderFormAddressInput) {
    updateOrderFormShipping(orderFormId: $orderFormId, address: $address)
      @context(provider: "vtex.store-graphql") {
      orderFormId isCheckedIn checkedInPickupPointId
      shippingData {
        address { ${shippingAddress} }
        availableAddresses { ${shippingAddress} }
      }
    }
  }`;

export const addCommentsOrderForm = `
  mutation addCommentsInCart($text: String = "", $orderFormId: ID) {
    updateOrderFormOpenTextField(input: { value: $text }, orderFormId: $orderFormId) { value }
  }`;

export const setOrderFormCustomData = `
  mutation SetOrderFormCustomData(
    $orderFormId: String
    $appId: String
    $field: String
    $value: String
  ) {
    setOrderFormCustomData(orderFormId: $orderFormId, appId: $appId, field: $field, value: $value)
      @context(provider: "vtex.store-graphql") {
      orderFormId
    }
  }`;

export const cartSimulation = `
  query Shipping($items: [ShippingItem], $geoCoordinates: [String], $country: String) {
    shipping(items: $items, geoCoordinates: $geoCoordinates, country: $country)
      @context(provider: "vtex.store-graphql") {
      items { id availability quantity price listPrice sellingPrice seller sellerChain }
      logisticsInfo { slas { id name deliveryChannel friendlyName } }
    }
  }`;

export const getPickup = `
  query {
    getPickupPoints @context(provider: "vtex.admin-pickup-points") {
      items {
        id isActive name description formattedAddress instructions tagsLabel
        address {
          city complement country
          location { latitude longitude }
          neighborhood number postalCode reference state street
        }
        businessHours { closingTime openingTime dayOfWeek }
        pickupHolidays { date hourBegin hourEnd }
        isThirdPartyPickup
      }
      paging { page perPage total }
      error { statusCode message }
    }
  }`;
