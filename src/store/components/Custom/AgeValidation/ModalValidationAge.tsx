interface ModalValidationAgeProps {
  isVisible: boolean;
  /** The platform has taken down that the customer is an adult. */
  onSuccessValidationAge: () => void;
  onCancel: () => void;
}

/** Has the customer say that they are an adult. */
export const ModalValidationAge = (_: ModalValidationAgeProps) => null;
