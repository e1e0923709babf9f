import type { Area } from './area';

const schema = /* GraphQL */ `
  extend type Query {
    appSettings: AppSettings
  }
  "How the express store sells."
  type AppSettings {
    salesChannel: String
    "The sellers that serve it."
    whiteLabels: [WhiteLabel]
    "How many units one cart may hold."
    productsLimit: Int
  }
  type WhiteLabel {
    whiteLabel: String
  }
`;

export const settings: Area = {
  schema,
  resolvers: {
    appSettings: (_, { store }) => ({
      salesChannel: '5',
      whiteLabels: [{ whiteLabel: 'norvantaswl1013vrumo' }],
      productsLimit: store.express.productsLimit,
    }),
  },
};
