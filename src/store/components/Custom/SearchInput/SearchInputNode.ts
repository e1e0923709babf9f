import type { BlockNode } from '@/framework/documents';
import type { NormalizedProduct } from '@/state/catalog/types';

export interface SearchInputNode extends BlockNode {
  props: {
    style?: string;
    /** The list that a term opens, such as "/plp-search/?term={term}", which is also the one without it. */
    redirectTo?: string;
    text?: string;
    /** Has the bar be only a magnifier, in this colour. */
    singleButton?: boolean;
    colorButton?: string;
    /** Takes the whole width. */
    isMenuPage?: boolean;
    iconNotification?: boolean;
    iconCart?: boolean;
    /** Lets the list around the bar drop its products before the next one opens. */
    setData?: (products: NormalizedProduct[]) => void;
  };
}
