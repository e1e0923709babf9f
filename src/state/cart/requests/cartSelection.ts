/** What both mutations of the cart ask to have answered: its lines, and what the platform says about them. */
export const cartSelection = `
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
  messages {
    generalMessages { code text status }
    couponMessages { code text status }
  }`;
