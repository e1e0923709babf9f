import type { BlockNode, IconProps, JsonRecord } from '@/framework/documents';
import { useStyles } from '@/framework/styles/useStyles';

import { icons } from './icons';
import { Icons } from './kitIcons';

const table: Record<string, React.ComponentType<IconProps>> = { ...icons, ...Icons };

interface IconNode extends BlockNode {
  props?: JsonRecord & { name?: string; style?: string };
}

/** The icon that a document names; nothing when there is none of that name. */
export function StoreIcons({ props }: IconNode) {
  const sheet = useStyles(props?.style);
  const name = props?.name ?? '';
  const Icon = Object.hasOwn(table, name) ? table[name] : undefined;
  return Icon ? <Icon {...props} style={sheet.container} /> : null;
}
