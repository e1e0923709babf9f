/** What several documents ask for alike. */

const teaserEffect = `
  conditions { minimumQuantity parameters { name value } }
  effects { parameters { name value } }`;
export const teasers = `teasers { name ${teaserEffect} }`;
export const teasersWithValues = `teasers { name generalValues { key value } ${teaserEffect} }`;

/** The fields of an offer, all but its instalments. */
export const offer = `
  discountHighlights { name }
  ${teasers}
  Price ListPrice Tax taxPercentage spotPrice PriceWithoutDiscount RewardValue PriceValidUntil
  AvailableQuantity`;
export const offerFragment = `fragment CommertialOfferFragment on Offer { ${offer} }`;

export const installment =
  'Value InterestRate TotalValuePlusInterestRate NumberOfInstallments Name PaymentSystemName';

export const variations = 'variations { name values }';
export const skuSpecifications = `
  skuSpecifications {
    field { name originalName }
    values { name originalName }
  }`;
export const properties = 'properties { originalName name values }';
export const specificationGroups = `
  specificationGroups {
    name originalName
    specifications { name originalName values }
  }`;

export const priceRange = `
  priceRange {
    sellingPrice { highPrice lowPrice }
    listPrice { highPrice lowPrice }
  }`;

export const clusters = `
  clusterHighlights { id name }
  productClusters { id name }`;

const category = 'cacheId href slug id name titleTag hasChildren metaTagDescription';
export const categoryTree = `categoryTree { ${category} children { ${category} } }`;
