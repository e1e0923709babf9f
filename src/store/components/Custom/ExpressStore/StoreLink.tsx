import type { BlockNode } from '@/framework/documents';
import { useChildren } from '@/framework/screens/useChildren';
import { useStyles } from '@/framework/styles/useStyles';
import { useIsExpress } from '@/state/store/useIsExpress';
import { Link } from '@/store/components/common/primitives';

interface StoreLinkNode extends BlockNode {
  props?: { href?: string; style?: string; text?: string };
}

/** A link that stays in the store that the customer is in: each has a screen of its own for their account. */
export function StoreLink(node: StoreLinkNode) {
  const { href, style, ...others } = node.props ?? {};
  const isExpress = useIsExpress();
  const children = useChildren(node);
  // A document may hold anything here.
  const isAccount = typeof href === 'string' && href.includes('my-profile');
  return (
    <Link
      {...others}
      href={isExpress && isAccount ? '/vrumo/my-profile' : href}
      style={useStyles(style)}
    >
      {children.length > 0 ? children : undefined}
    </Link>
  );
}
