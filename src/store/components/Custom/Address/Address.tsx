import { View } from 'react-native';

import type { BlockNode } from '@/framework/documents';

interface AddressNode extends BlockNode {
  props: { style?: string };
}

export const Address = (_: AddressNode) => <View />;
