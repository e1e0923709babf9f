const item = `
  id skuName name productId price sellingPrice listPrice isGift parentItemIndex quantity
  attachments { content name }
  bundleItems {
    id
    attachments { content name }
    name price quantity imageUrl measurementUnit unitMultiplier
  }
  seller imageUrl detailUrl measurementUnit unitMultiplier`;

const parcel = `
  address {
    addressType receiverName state street number city postalCode neighborhood complement country
  }
  price pickupFriendlyName seller
  items { ${item} }
  selectedSla
  selectedSlaObj {
    id name shippingEstimate
    deliveryWindow { endDateUtc startDateUtc }
    price deliveryChannel
    pickupStoreInfo {
      additionalInfo
      address {
        addressId addressType receiverName street number city state postalCode neighborhood
        complement country
      }
      friendlyName isPickupStore
    }
  }
  shippingEstimate shippingEstimateDate
  deliveryWindow { endDateUtc startDateUtc }
  deliveryChannel selectedSlaType`;

export const orderPlaced = `
  query getOrderGroup($orderGroup: String) {
    orderGroup(orderGroup: $orderGroup) {
      orders {
        allowCancellation orderId
        deliveryParcels { ${parcel} }
        pickUpParcels { ${parcel} }
        takeAwayParcels { ${parcel} }
        items { ${item} }
        sellers { id name }
        totals { id name value }
        clientProfileData { email firstName lastName document documentType phone }
        paymentData {
          transactions {
            transactionId
            payments {
              id paymentSystem paymentSystemName value installments lastDigits group dueDate url
              bankIssuedInvoiceBarCodePNG bankIssuedInvoiceIdentificationNumber connectorResponses
            }
          }
        }
        storePreferencesData { countryCode currencyCode }
        creationDate value
      }
      totalPickUpParcels { ${parcel} }
      totalDeliveryParcels { ${parcel} }
      totalTakeAwayParcels { ${parcel} }
      analyticsData
    }
  }`;
