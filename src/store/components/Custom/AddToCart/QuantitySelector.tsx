import type { ComponentProps, ComponentType } from 'react';

import { useStyles } from '@/framework/styles/useStyles';

import { cartMode } from './cartMode';
import { detailFractional } from './detailFractional';
import { detailMode } from './detailMode';
import { listMode } from './listMode';

const modes = { cart: cartMode, detailMode, listMode, detailFractional };

type Modes = typeof modes;
type QuantitySelectorProps = {
  [Variant in keyof Modes]: { variant: Variant; style?: string } & Omit<
    ComponentProps<Modes[Variant]>,
    'sheet'
  >;
}[keyof Modes];

/** A count between a minus and a plus. Each place that shows one has a mode of its own. */
export function QuantitySelector({ variant, style, ...props }: QuantitySelectorProps) {
  const sheet = useStyles(style);
  const Mode: ComponentType<any> | undefined = modes[variant];
  return Mode ? <Mode {...props} sheet={sheet} /> : null;
}
