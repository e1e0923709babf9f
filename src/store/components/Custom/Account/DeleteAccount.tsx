import { StyleSheet } from 'react-native';

import type { BlockNode } from '@/framework/documents';
import { askHookInTime } from '@/framework/requests/askHook';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useModalOperations } from '@/framework/screens/UIProvider';
import { useStyles } from '@/framework/styles/useStyles';
import { explain } from '@/framework/toasts/topToasts';
import { requestDeletion } from '@/state/customer/settleDeletion';
import { signedInUser } from '@/state/session/signedInUser';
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

/** The button that confirms the deletion of the account. */
export function DeleteAccount({ props: { style, context } }: DeleteAccountNode) {
  const sheet = useStyles(style);
  const { hooks } = useExtension();
  const { closeModal } = useModalOperations();
  const [isDeleting, run] = useBusy();

  async function deleteAccount() {
    // The deletion needs the account's id, which comes with the profile. That may not have loaded.
    if (!signedInUser()?.id) await askHookInTime(hooks, 'useCustomer');
    const { id, email, onLoaderData } = signedInUser() ?? {};
    // The profile of who bought as a guest before they had an account has none: it is known by its e-mail address.
    const account = id || (onLoaderData && email);
    if (account) await requestDeletion(() => hooks[context]?.({ env: { id: account }, hooks }));
    else explain('No pudimos eliminar tu cuenta. Revisa tu conexión e inténtalo de nuevo.');
    // Closed after a failure too: what the customer is told stands below the question.
    closeModal?.();
  }

  return (
    <Button
      style={[looks.button, sheet.container]}
      activeOpacity={0.7}
      isLoading={isDeleting}
      onPress={() => run(deleteAccount)}
    >
      <Text style={[looks.text, sheet.text]}>Sí, eliminar</Text>
    </Button>
  );
}

const looks = StyleSheet.create({ button: mainButton, text: mainButtonText });
