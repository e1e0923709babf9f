import { View } from 'react-native';

import type { FieldName } from '@/state/myData/UserFormData';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, LiveText, Text } from '@/store/components/common/primitives';

import { useForm } from './FormProvider';
import { formStyles as styles } from './formStyles';

export interface FieldAction {
  actionText?: string;
  actionLink?: () => void;
}

/** Says below a field what is wrong with it, and what else can be done about it. */
export function FieldFoot({ name, actionText, actionLink }: FieldAction & { name: FieldName }) {
  const { errors } = useForm();
  return (
    <View style={styles.foot}>
      <LiveText style={styles.message}>{errors[name]}</LiveText>
      {actionText && actionLink && (
        <Button style={styles.action} onPress={actionLink}>
          <icons.ToolTipCheckoutIcon width={13} height={13} viewBox="0 0 16 16" />
          <Text style={styles.actionText}>{actionText}</Text>
        </Button>
      )}
    </View>
  );
}
