/*
 * Shows the parts that move a shopper between the two stores: the switch in the header, the offer
 * on a product page and the question that confirms the change. The question is opened through
 * `opening`, which hands it a visible flag and a way to close.
 */
import { useStyles } from '@/framework/styles/useStyles';
import { rice } from '@/state/catalog/cardFixtures';
import { BenefitsPDP } from '@/store/components/Custom/ExpressStore/BenefitsPDP';
import { ButtonPDPVrumo } from '@/store/components/Custom/ExpressStore/ButtonPDPVrumo';
import { HeaderVrumo } from '@/store/components/Custom/Header/HeaderVrumo';
import { ModalConfirm } from '@/store/components/Custom/StoreSwitch/ModalConfirm';

import { opening } from '../opening';
import type { Section } from '../Section';
import { WithContent } from '../WithContent';

/**
 * Both the dismissal and the confirmation get `close`, so neither answer changes store here.
 * `isExpress` says which store is active, and so which way the question points.
 */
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
    // A component and not a ready element, because it calls a hook.
    HeaderVrumo: function Switcher() {
      return <HeaderVrumo headerText="Entrega 15min" style={useStyles('header-default')} />;
    },
    'En la página de un producto': function OnPage() {
      const sheet = useStyles('default-product-detail');
      return (
        <WithContent>
          <ButtonPDPVrumo Style={sheet} product={rice} />
          <BenefitsPDP style={sheet} />
        </WithContent>
      );
    },
    'ModalConfirm, hacia Vrumo': question(false),
    'ModalConfirm, hacia Norvanta': question(true),
  },
};
