import { StyleSheet, View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { refuse } from '@/framework/toasts/topToasts';
import { useCodeScreen } from '@/state/signIn/useCodeScreen';
import { touchSize } from '@/theme/looks';

import { Button, LiveText, Text } from '../primitives';
import { useCountdown } from '../useCountdown';
import { useIsMounted } from '../useIsMounted';

interface ResendCodeProps {
  style?: string;
  /** Whether the last code may not have been mailed: then the customer needn't wait for the next one. */
  isDoubtful?: boolean;
  /** Sends another code. Gives what to tell the customer if it failed: then they needn't wait. */
  onResend: () => Promise<string | undefined>;
}

/** Offers another one-time code once the last one had a minute to arrive. */
export function ResendCode({ style, isDoubtful, onResend }: ResendCodeProps) {
  const styles = useStyles(style);
  const [secondsLeft, restart] = useCountdown(60);
  const isOver = isDoubtful || secondsLeft <= 0;
  const isMounted = useIsMounted();
  const noteAnother = useCodeScreen();

  async function resend() {
    restart();
    noteAnother();
    const wrong = await onResend();
    if (!wrong || !isMounted.current) return;
    refuse(wrong);
    restart(0);
  }

  return (
    <View style={isOver ? styles.resendWrapper : styles.container}>
      {/* One element for both texts, so that a screen reader notices the change. */}
      <LiveText style={isOver ? styles.resendTextTitle : styles.counterTextTitle}>
        {isOver
          ? '¿Aún no lo recibes?'
          : 'Enviamos un código a tu e-mail, puedes solicitar otro código en: '}
      </LiveText>
      {isOver ? (
        <Button style={own.resend} onPress={resend}>
          <Text style={styles.resendPressableText}>Reenviar código</Text>
        </Button>
      ) : (
        <View style={styles.counterWrapper}>
          <Text style={styles.counterNumber}>{secondsLeft}</Text>
          <Text style={styles.counterDescription}>segundos</Text>
        </View>
      )}
    </View>
  );
}

const own = StyleSheet.create({ resend: { minHeight: touchSize, justifyContent: 'center' } });
