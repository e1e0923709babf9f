import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { BlockNode } from '@/framework/documents';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useStyles } from '@/framework/styles/useStyles';
import { touchSize } from '@/theme/looks';

import { Button, Text } from '../primitives';

interface ResendOtpCodeNode extends BlockNode {
  props?: {
    /** The screen's hook that sends a new code. */
    context?: string;
    style?: string;
  };
}

/** Offers another one-time code once the last one had a minute to arrive. */
export function ResendOtpCode({ props: { context = '', style } = {} }: ResendOtpCodeNode) {
  const { hooks } = useExtension();
  const styles = useStyles(style);
  const [secondsLeft, restart] = useCountdown(60);
  const isOver = secondsLeft <= 0;

  function resend() {
    restart();
    if (hooks?.[context]) hooks[context]({ hooks });
    else console.warn(`resend-otp-code: la pantalla no tiene el hook "${context}"`);
  }

  return (
    <View style={isOver ? styles.resendWrapper : styles.container}>
      {/* One text for both, so that a screen reader notices the change. */}
      <Text
        style={isOver ? styles.resendTextTitle : styles.counterTextTitle}
        accessibilityLiveRegion="polite"
      >
        {isOver
          ? '¿Aún no lo recibes?'
          : 'Enviamos un código a tu e-mail, puedes solicitar otro código en: '}
      </Text>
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

/** Counts by the clock, since a phone that sleeps doesn't tick. */
function useCountdown(seconds: number): [secondsLeft: number, restart: () => void] {
  const [secondsLeft, setSecondsLeft] = useState(seconds);
  const [round, setRound] = useState(0);
  useEffect(() => {
    const start = Date.now();
    const timer = setInterval(() => {
      const left = seconds - Math.round((Date.now() - start) / 1000);
      setSecondsLeft(Math.max(left, 0));
      if (left <= 0) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [seconds, round]);

  function restart() {
    setSecondsLeft(seconds);
    setRound(round + 1);
  }
  return [secondsLeft, restart];
}

const own = StyleSheet.create({ resend: { minHeight: touchSize, justifyContent: 'center' } });
