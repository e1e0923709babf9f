import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode } from '@/framework/documents';
import { useStyles } from '@/framework/styles/useStyles';
import { GeoManagerMachineConfig } from '@/state/machines/geoManager/GeoManagerMachineConfig';

import { Domicile } from './Domicile';

interface AddressNode extends BlockNode {
  props: { style?: string };
}

/** An address is entered in a sheet over the address book, so both views are the book. */
const views: Record<string, ReactNode> = {
  domicile: <Domicile />,
  'register-address': <Domicile />,
};

/** The body of the address screen. */
export function Address({ props }: AddressNode) {
  const sheet = useStyles(props.style);
  const { StateMachine } = useCommons();
  const { machineName, pointer } = GeoManagerMachineConfig;
  const geo = StateMachine.getData(machineName)?.context;
  return (
    <View style={[sheet.containerVrumo, styles.screen]}>
      {geo && views[geo[pointer] || 'domicile']}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
