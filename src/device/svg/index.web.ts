import type { ComponentType } from 'react';
// @ts-expect-error: only the toolkit of browsers has it.
import { unstable_createElement as createElement } from 'react-native';
import type * as Phone from 'react-native-svg';

/** Browsers draw by themselves: what lies in a drawing is an element of the page, and no component. */
const element = <Name extends keyof typeof Phone>(tag: string) =>
  tag as unknown as (typeof Phone)[Name];

export const Svg: ComponentType<Phone.SvgProps> = (props) => createElement('svg', props);
export const Circle = element<'Circle'>('circle');
export const Defs = element<'Defs'>('defs');
export const Ellipse = element<'Ellipse'>('ellipse');
export const G = element<'G'>('g');
export const LinearGradient = element<'LinearGradient'>('linearGradient');
export const Path = element<'Path'>('path');
export const Rect = element<'Rect'>('rect');
export const Stop = element<'Stop'>('stop');
