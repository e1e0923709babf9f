import type { BlockNode } from '@/framework/documents';
import { useStyles } from '@/framework/styles/useStyles';
import { DividerLine } from '@/store/components/common/Layout/DividerLine';
import { Text } from '@/store/components/common/primitives';

interface TitleVrumoNode extends BlockNode {
  props?: { title?: string; description?: string; isActive?: boolean };
}

/** What the express store is, above its shelves. */
export function TitleVrumo({ props = {} }: TitleVrumoNode) {
  const sheet = useStyles('title-vrumo-store');
  if (!props.isActive) return null;
  return (
    <>
      <Text style={sheet.title} accessibilityRole="header">
        {props.title}
      </Text>
      <Text style={sheet.description}>{props.description}</Text>
      <DividerLine style="divider-vrumo-store" />
    </>
  );
}
