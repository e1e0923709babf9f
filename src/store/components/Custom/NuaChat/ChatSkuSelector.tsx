import {
  SkuSelectorOptions,
  type SkuSelectorOptionsProps,
} from '../ProductDetail/SkuSelectorOptions';

interface ChatSkuSelectorProps extends Omit<
  SkuSelectorOptionsProps,
  'endOfLine' | 'tellsMismatch'
> {
  view: keyof typeof endsOfLines;
}

/** What there is to choose of a product in the conversation, where it has little height. */
export const ChatSkuSelector = ({ view, ...props }: ChatSkuSelectorProps) => (
  <SkuSelectorOptions {...props} endOfLine={endsOfLines[view]} tellsMismatch />
);

const endsOfLines = { productSuggestions: 50, productDetail: 10 };
