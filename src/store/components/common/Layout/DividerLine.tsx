import { View } from 'react-native';

import type { BlockNode, Sheet } from '@/framework/documents';
import { useStyles } from '@/framework/styles/useStyles';

interface DividerLineProps extends BlockNode {
  /** The name of a sheet or the sheet itself. */
  style?: string | Sheet;
  props?: { style?: string };
}

/** A line that its sheet draws; for screens, and as a block. */
export function DividerLine({ style, props }: DividerLineProps) {
  const given = props?.style ?? style;
  const named = useStyles(typeof given === 'string' ? given : undefined);
  const sheet = typeof given === 'object' ? given : named;
  return <View style={sheet.containerDividerLine} />;
}
