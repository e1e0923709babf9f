import type { Sheet } from '@/framework/documents';
import { useFlowEnd } from '@/store/components/common/FormFlow/useFlowEnd';
import { Button, Text } from '@/store/components/common/primitives';

interface StepButtonProps {
  sheet: Sheet;
  text: string;
  isLoading: boolean;
  disabled?: boolean;
  onPress: () => unknown;
}

/** Leads on from a step into an account, and so does the keyboard's key on its last field. */
export function StepButton({ sheet, text, disabled, isLoading, onPress }: StepButtonProps) {
  const press = useFlowEnd(() => !disabled && onPress());
  return (
    <Button
      style={[sheet.button, disabled && sheet.buttonDisabled]}
      accessibilityLabel={text}
      disabled={disabled}
      isLoading={isLoading}
      onPress={press}
    >
      <Text style={[sheet.textButton, disabled && sheet.textButtonDisabled]}>{text}</Text>
    </Button>
  );
}
