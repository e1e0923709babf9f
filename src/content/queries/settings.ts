/** What the express store is: its sales channel, its sellers, and how much it puts into one order. */
export const getAppSettings = `
  query {
    appSettings @context(provider: "norvanta.vrumo") {
      salesChannel
      whiteLabels { whiteLabel }
      productsLimit
    }
  }`;
