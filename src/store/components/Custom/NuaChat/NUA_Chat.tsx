import type { BlockNode } from '@/framework/documents';

export interface NuaChatProps {
  /** The name of the avatar's sheet. */
  style: string;
  showNUAAvatar?: boolean;
  imageSrcAvatar?: string;
}

interface NuaChatNode extends BlockNode {
  props: NuaChatProps & BlockNode['props'];
}

/** The shopping assistant on a screen that customers look at. */
export function NUA_Chat(_node: NuaChatNode) {
  return null;
}
