import type { SheetMap } from '@/framework/documents';

import { categories } from './categories';
import { fields } from './fields';
import { forms } from './forms';
import { homeBlocks } from './homeBlocks';
import { homeCards } from './homeCards';
import { homeHeader } from './homeHeader';
import { notices } from './notices';
import { popUps } from './popUps';
import { productDetail } from './productDetail';
import { productShowcase } from './productShowcase';
import { searchBars } from './searchBars';
import { start } from './start';
import { waiting } from './waiting';
import { walkthrough } from './walkthrough';
import { webView } from './webView';

export const styles = {
  ...notices,
  ...fields,
  ...popUps,
  ...start,
  ...waiting,
  ...walkthrough,
  ...homeHeader,
  ...homeBlocks,
  ...homeCards,
  ...productShowcase,
  ...categories,
  ...searchBars,
  ...productDetail,
  ...forms,
  ...webView,
} satisfies SheetMap;

type NameOf<Key> = Key extends `styles.${infer Name}` ? Name : never;

/** A sheet's name as components and blocks write it. */
export type SheetName = NameOf<keyof typeof styles>;
