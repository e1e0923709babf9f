import type { MachineDefinition } from '@/framework/documents';

export interface CustomListEntry {
  /** The id of the list's document on the platform. */
  id: string;
  name: string;
  /**
   * The names that the list had, and until when, in milliseconds since 1970: the platform goes on telling them for a
   * while.
   */
  formerNames?: { name: string; at: number }[];
}

export interface CustomListContext {
  /** Null until they were loaded, and after a sign-out. */
  lists: CustomListEntry[] | null;
  /** What was deleted on this device: the platform goes on naming it for a while. */
  deletedList?: CustomListEntry[];
}

export const customList: MachineDefinition = {
  config: {
    id: 'customList',
    initial: 'default',
    context: { lists: null } satisfies CustomListContext,
    states: {
      default: {
        on: {
          ADD: { actions: ['add-list'] },
          ADD_LIST: { actions: ['add-lists'] },
          EDIT_LIST: { actions: ['edit-list'] },
          DELETE_LIST: { actions: ['delete-list'] },
          CLEAR_LIST: { actions: ['clear-list'] },
        },
      },
    },
  },
};
