import { StyleSheet } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode } from '@/framework/documents';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useModalOperations } from '@/framework/screens/UIProvider';
import { useStyles } from '@/framework/styles/useStyles';
import { Button, Text } from '@/store/components/common/primitives';
import { useBusy } from '@/store/components/common/useBusy';
import { mainButton, mainButtonText } from '@/theme/looks';

interface DeleteAccountNode extends BlockNode {
  props: {
    style?: string;
    /** The hook that deletes the account, and sees to all that follows. */
    context: string;
  };
}

/** The yes to deleting one's account. */
export function DeleteAccount({ props: { style, context } }: DeleteAccountNode) {
  const sheet = useStyles(style);
  const { hooks } = useExtension();
  const { closeModal } = useModalOperations();
  const id = useCommons().StateMachine.getData('authentication')?.context.user?.id;
  const [isDeleting, run] = useBusy();

  async function deleteAccount() {
    await hooks[context]?.({ env: { id }, hooks });
    // What the hook had to tell stands below the question.
    closeModal?.();
  }

  return (
    <Button
      style={[looks.button, sheet.container]}
      activeOpacity={0.7}
      isLoading={isDeleting}
      disabled={!id}
      onPress={() => run(deleteAccount)}
    >
      <Text style={[looks.text, sheet.text]}>Sí, eliminar</Text>
    </Button>
  );
}

const looks = StyleSheet.create({ button: mainButton, text: mainButtonText });
