import type { ComponentProps } from 'react';

import { OptionsListComponent } from '../primitives';

/** Options to choose from. They open with nothing chosen, whatever the form holds. */
export function ListInput(props: ComponentProps<typeof OptionsListComponent>) {
  return <OptionsListComponent {...props} />;
}
