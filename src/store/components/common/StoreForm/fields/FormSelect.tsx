import { useController } from 'react-hook-form';
import { View } from 'react-native';

import type { BlockNode } from '@/framework/documents';
import { useStyles } from '@/framework/styles/useStyles';

import { Button, Icons, Text } from '../../primitives';

interface FormSelectNode extends BlockNode {
  props: { name: string; placeholder?: string; style?: string; isRequired?: boolean };
}

/** A field whose value the form gives. It offers nothing to choose, so it can't be pressed. */
export function FormSelect({ props: { name, placeholder, style, isRequired } }: FormSelectNode) {
  const styles = useStyles(style);
  useController({ name, rules: { required: isRequired } });
  return (
    <Button style={styles.button} disabled>
      <Text style={styles.placeholder}>{placeholder}</Text>
      <View style={styles.arrowContainer}>
        <Icons.ArrowRightSecondVariant stroke="#fff" />
      </View>
    </Button>
  );
}
