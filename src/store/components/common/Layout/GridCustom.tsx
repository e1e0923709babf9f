import { InViewScroll } from '../InView/InViewScroll';
import { Grid, type GridProps } from '../primitives/Grid';

type GridCustomProps = Omit<GridProps, 'keyboardVerticalOffset' | 'keyboardVerticalOffsetios'>;

/** A grid whose blocks notice when they come into view while it scrolls. */
export function GridCustom({ flex = 1, ...props }: GridCustomProps) {
  return <Grid {...props} flex={flex} containerFlex={flex} Scroll={InViewScroll} />;
}
