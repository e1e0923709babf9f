import type { BlockNode } from '@/framework/documents';

export interface RecommenderNode extends BlockNode {
  props?: {
    style?: string;
    department?: string;
    category?: string;
    subCategory?: string;
    filterLevel?: 'L1' | 'L2' | 'L3';
    subTitleCopy?: string;
    uriImage?: string;
    analyticsTag?: string;
    isActiveShowAnalytics?: boolean;
    isActiveShowCaseCms?: boolean;
    isActiveHeaderSubTitleCms?: boolean;
  };
}

/** A shelf of products that suit the customer. */
export const ProductPersonalizeRecommender = (_: RecommenderNode) => null;
