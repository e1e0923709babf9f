import { useStyles } from '@/framework/styles/useStyles';
import { TermsNotice } from '@/store/components/common/Notice/TermsNotice';

interface TermsAndConditionsModalProps {
  showModal: boolean;
  setShowModal: (isShown: boolean) => void;
  contenuModal?: string;
}

/** The terms of an event. */
export const TermsAndConditionsModal = (props: TermsAndConditionsModalProps) => (
  <TermsNotice
    isShown={props.showModal}
    text={props.contenuModal}
    sheet={useStyles('knowMoreQp')}
    onClose={() => props.setShowModal(false)}
  />
);
