import type { Sheet } from '@/framework/documents';
import { Button, Text } from '@/store/components/common/primitives';

interface StepButtonProps {
  sheet: Sheet;
  text: string;
  isLoading: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** Leads on from a step into an account. */
export const StepButton = ({ sheet, text, ...button }: StepButtonProps) => (
  <Button style={sheet.button} accessibilityLabel={text} {...button}>
    <Text style={sheet.textButton}>{text}</Text>
  </Button>
);
