import type { Sheet } from '@/framework/documents';
import type { useBusy } from '@/store/components/common/useBusy';

import { CloseSheet } from './CloseSheet';
import { NewNameForm } from './NewNameForm';

interface CreateViewProps {
  sheet: Sheet;
  /** The names that are taken are on their way. */
  isWaiting: boolean;
  busy: ReturnType<typeof useBusy>;
  /** Gives what to tell the customer where it fails. */
  create: (name: string) => Promise<string | undefined>;
  onCreated: () => void;
  onClose: () => void;
}

export const CreateView = ({ onCreated, onClose, ...form }: CreateViewProps) => (
  <>
    <NewNameForm {...form} onCreated={(isSeen) => isSeen && onCreated()} />
    <CloseSheet sheet={form.sheet} onClose={onClose} />
  </>
);
