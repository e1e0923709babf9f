import { CloseSheet } from './CloseSheet';
import { NewNameForm, type NewNameFormProps } from './NewNameForm';

interface CreateViewProps extends Omit<NewNameFormProps, 'onCreated'> {
  /** Back to the lists. */
  onEnd: () => void;
}

export const CreateView = ({ onEnd, ...form }: CreateViewProps) => (
  <>
    <NewNameForm {...form} onCreated={(isSeen) => isSeen && onEnd()} />
    <CloseSheet sheet={form.sheet} onClose={onEnd} />
  </>
);
