/*
 * Changes a customer's lists inside the machine's context: one made here goes to the front, loaded
 * ones go to the end. Deleted entries move from `lists` to `deletedList`, which later loads
 * consult. The handlers read a null `lists` as having no entries.
 */
import type { MachineAction } from '@/framework/documents';

import type { CustomListContext, CustomListEntry } from './definition';

const actions: Record<string, MachineAction> = {
  'add-list'(context: CustomListContext, { id, nameList }) {
    const others = context.lists?.filter((entry) => entry.id !== id) ?? [];
    context.lists = [{ id, name: nameList }, ...others];
  },

  /** Adds the lists that the device doesn't know yet. */
  'add-lists'(context: CustomListContext, { list }) {
    const lists = context.lists ?? [];
    // Deleted ids count as known too: with "b" kept and "a" deleted, a load of "a", "b" and "c"
    // adds just "c".
    const known = new Set([...lists, ...(context.deletedList ?? [])].map(({ id }) => id));
    const loaded = ((list ?? []) as ListDocument[]).flatMap(readEntry);
    context.lists = [...lists, ...loaded.filter(({ id }) => !known.has(id))];
  },

  'clear-list'(context: CustomListContext) {
    context.lists = null;
  },

  'edit-list'(context: CustomListContext, { id, name, before }) {
    const entry = context.lists?.find((entry) => entry.id === id);
    if (!entry) return;
    entry.name = name;
    // Without `before` the entry is renamed all the same, but no former name is recorded.
    if (before) {
      entry.formerNames = [...(entry.formerNames ?? []), { name: before, at: Date.now() }];
    }
  },

  'delete-list'(context: CustomListContext, { id }) {
    const deleted = context.lists?.find((entry) => entry.id === id);
    if (!deleted) return;
    context.lists = context.lists!.filter((entry) => entry !== deleted);
    context.deletedList = [...(context.deletedList ?? []), deleted];
  },
};

export default actions;

interface ListDocument {
  id: string;
  fields?: { key: string; value: string }[];
}

/** A document without a name gives none. */
function readEntry({ id, fields }: ListDocument): CustomListEntry[] {
  const name = fields?.find(({ key }) => key === 'name');
  return name ? [{ id, name: name.value }] : [];
}
