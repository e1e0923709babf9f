import { colours, texts } from '@/theme/looks';

export const recommendations = {
  'styles.product-recommender-for-you': {
    containerTitleSubTitleProductoRecommender: {
      justifyContent: 'center',
      paddingVertical: 8,
      paddingHorizontal: 18,
    },
    textTitleProductoRecommender: { ...texts.sectionTitle, color: colours.choice },
    textSubTitleProductoRecommender: texts.secondary,
  },
};
