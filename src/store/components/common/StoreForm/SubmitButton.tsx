import { useFormContext, useFormState } from 'react-hook-form';
import { View } from 'react-native';

import { logAnalyticsEvent } from '@/device/analytics';
import { useCommons } from '@/framework/commerce/useCommons';
import { useStyles } from '@/framework/styles/useStyles';
import { logMarketingEvent } from '@/framework/telemetry/logMarketingEvent';

import { useFlowEnd } from '../FormFlow/useFlowEnd';
import { Button, LiveText, Text } from '../primitives';
import { useBusy } from '../useBusy';

import { useStoreForm } from './StoreFormProvider';

interface SubmitButtonProps {
  buttonText?: string;
  style?: string;
  /** The form's screen. "LoginScreen" and "SignUpScreen" report each attempt. */
  screen?: string;
}

/** Sends the form around it once all its fields are right. */
export function SubmitButton({ props }: { props: SubmitButtonProps }) {
  const { buttonText, style, screen } = props;
  const styles = useStyles(style);
  const { onSubmit, submitIsLoading } = useStoreForm();
  const { handleSubmit } = useFormContext();
  // An error of the whole form, not of one field.
  const message = useFormState().errors.root?.message;
  const { StateMachine } = useCommons();
  const [, run] = useBusy();

  const submit = handleSubmit((values) => {
    const work = onSubmit?.(values);
    logAttempt(screen);
    StateMachine.send('geoManager', 'SAVE-USER-VISITS', { visits: 0 });
    return work;
  });

  const press = useFlowEnd(() => run(submit));
  return (
    <View style={styles.wrapper}>
      {message && <LiveText style={styles.error}>{message}</LiveText>}
      <Button
        style={styles.button}
        isLoading={submitIsLoading}
        accessibilityLabel={buttonText}
        onPress={press}
      >
        <Text style={styles.buttonText}>{buttonText}</Text>
      </Button>
    </View>
  );
}

/** Reports an attempt to sign in or up, whether it succeeds or not. */
function logAttempt(screen: string | undefined) {
  const values = { method: 'email' };
  if (screen === 'LoginScreen') {
    logAnalyticsEvent('login', values);
    logMarketingEvent('af_login', values);
  } else if (screen === 'SignUpScreen') logAnalyticsEvent('sign_up', values);
}
