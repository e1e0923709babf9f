import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { Button, Icons, Link, LiveText, Text } from '@/store/components/common/primitives';

interface TermsInputProps {
  termsAccepted?: boolean;
  handleInputChange: (field: 'termsAccepted', value: boolean) => void;
  errorMessage?: string;
  styles: Sheet;
}

const policy = 'Acepto la política de venta de productos nocivos';
const origin = 'y reconozco que la información proviene de mi documento de identidad oficial.';

export function TermsInput(props: TermsInputProps) {
  const { termsAccepted = false, handleInputChange, errorMessage, styles } = props;
  return (
    <>
      <View style={styles.terms}>
        <Button
          style={styles.checkArea}
          accessibilityRole="checkbox"
          accessibilityLabel={`${policy} ${origin}`}
          aria-checked={termsAccepted}
          onPress={() => handleInputChange('termsAccepted', !termsAccepted)}
        >
          <View style={[styles.checkBox, termsAccepted && styles.checkedBox]}>
            {termsAccepted && <Icons.Check width={18} height={18} stroke="#fff" />}
          </View>
        </Button>
        <Text style={styles.termsText}>
          <Link href="/tyc_nocivos" text={policy} style={{ text: styles.termsLink }} />
          {` ${origin}`}
        </Text>
      </View>
      <LiveText style={styles.error}>{errorMessage}</LiveText>
    </>
  );
}
