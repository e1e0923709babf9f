import type { BlockNode } from '@/framework/documents';
import { useStyles } from '@/framework/styles/useStyles';

import { ViewList } from './ViewList';
import { type CarouselProps, ViewSlider } from './ViewSlider';

interface CategoryListNode extends BlockNode {
  props?: CarouselProps & { isSlider?: boolean };
}

/** The way into the catalogue by its categories: a strip of them between other blocks, or a menu of all. */
export function CategoryList({ props = {} }: CategoryListNode) {
  const sheet = useStyles(props.style);
  return props.isSlider ? <ViewSlider props={props} /> : <ViewList sheet={sheet} />;
}
