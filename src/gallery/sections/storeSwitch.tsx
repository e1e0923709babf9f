import { useStyles } from '@/framework/styles/useStyles';
import { HeaderVrumo } from '@/store/components/Custom/Header/HeaderVrumo';
import { ModalConfirm } from '@/store/components/Custom/StoreSwitch/ModalConfirm';

import { opening } from '../opening';
import type { Section } from '../Section';

const question = (isExpress: boolean) =>
  opening(({ isShown, close }) => (
    <ModalConfirm
      showModalConfirm={isShown}
      setShowModalConfirm={close}
      onPressVrumo={close}
      validateActiveVrumo={isExpress}
    />
  ));

export const storeSwitch: Section = {
  title: 'Cambio de tienda',
  pieces: {
    HeaderVrumo: function Switcher() {
      return <HeaderVrumo headerText="Entrega 15min" style={useStyles('header-default')} />;
    },
    'ModalConfirm, hacia Vrumo': question(false),
    'ModalConfirm, hacia Norvanta': question(true),
  },
};
