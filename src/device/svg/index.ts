export {
  Circle,
  Defs,
  Ellipse,
  G,
  LinearGradient,
  Path,
  Rect,
  Stop,
  Svg,
  type PathProps,
  type SvgProps,
} from 'react-native-svg';
