import type { ViewStyle } from 'react-native';

export interface HeaderProps {
  /** Name of the header's sheet. */
  style?: string;
  /** The screen's title. Without one, not even an empty one, the route names the screen. */
  headerTitle?: string;
  subTitle?: string;

  /** Icon of the way back; without one there is none. */
  iconNameLeft?: string;
  /** Lets the screen's `logicBack` decide, and the titles begin right beside the icon. */
  iconLeftLogicGoBack?: boolean;
  logicBack?: () => void;
  /** The colour of the icons on both sides. */
  colorIcon?: string;

  /** The cart on the right side, with what it costs. */
  iconCart?: boolean;
  /** The button that empties the cart, on the right side. */
  iconDelete?: boolean;
  /** A button of the screen's own on the right side. */
  iconRight?: string;
  logicIconRight?: () => void;
  /** For a button that empties something: whether there is nothing in it. */
  isEmpty?: boolean;

  /** Address of a picture behind the header. */
  imageBackground?: string;
  /** Height of a header with a picture. */
  heightHeader?: number;
  /** Both count only together, and only without a picture. */
  backgroundColorHeader?: string;
  justifyContentHeader?: ViewStyle['justifyContent'];

  /** Tells that this is a product's page, which has no address of its own. */
  pathNewPDP?: string;
}
