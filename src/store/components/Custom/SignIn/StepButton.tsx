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
export function StepButton({ sheet, text, onPress, ...button }: StepButtonProps) {
  const press = useFlowEnd(() => !button.disabled && onPress());
  return (
    <Button style={sheet.button} accessibilityLabel={text} onPress={press} {...button}>
      <Text style={sheet.textButton}>{text}</Text>
    </Button>
  );
}
