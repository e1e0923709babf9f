import type { Sheet } from '@/framework/documents';
import { useStyles } from '@/framework/styles/useStyles';
import type { PopUpKind } from '@/state/popUps/types';

import { kinds } from './kinds';

/** Styles of the sheet that all pop-ups share, each with that of the kind's own laid over it. */
export function usePopUpSheet(kind: PopUpKind) {
  const base = useStyles('pupUp-default');
  const own = useStyles(kinds[kind].sheet);
  return (name: keyof Sheet) => [base[name], own[name]];
}
