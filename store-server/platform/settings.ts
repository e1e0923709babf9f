import { json } from '../http/json';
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

/** The collections of which a few goods are offered right before paying: what children like, and what is frozen. */
const cravings = { collection: '29238', secondCollection: '19280' };

export const settings: Area = {
  schema,
  routes: {
    'GET /app/file/settings': () => json({ cravings }),
  },
  resolvers: {
    appSettings: (_, { store }) => ({
      salesChannel: '5',
      whiteLabels: [{ whiteLabel: 'norvantaswl1013vrumo' }],
      productsLimit: store.express.productsLimit,
    }),
  },
};
