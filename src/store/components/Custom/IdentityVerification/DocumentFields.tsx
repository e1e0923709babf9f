/*
 * Draws the step that takes the type and the number of a document. Both values live in
 * `verification`, which gets each change at once, so the step can be left and drawn again without
 * losing them.
 */
import { useStyles } from '@/framework/styles/useStyles';
import { documentNames } from '@/state/customer/documentNames';

import { Dropdown } from '../Places/Dropdown';
import type { StepProps } from './StepProps';
import { ValidateInput } from './ValidateInput';

/**
 * Built once for the module, so the list keeps its identity between draws. The choices follow the
 * order of documentNames.
 */
const options = Object.values(documentNames);

/** Asks for the document that the customer is known by. */
export function DocumentFields({ verification, sight }: StepProps) {
  const sheet = useStyles('access-code-styles');
  const { documentType, setDocumentType, documentNumber, setDocumentNumber } = verification;
  return (
    <>
      <Dropdown
        name="documentType"
        label="Tipo de documento"
        placeholderProp="Selecciona una opción"
        options={options}
        value={documentType}
        onChange={setDocumentType}
        style={sheet}
      />
      <ValidateInput
        {...sight}
        name="documentNumber"
        label="Número de documento"
        placeholder="Escribe el número del documento"
        autoComplete="off"
        textContentType="none"
        value={documentNumber}
        onChange={(_, text) => setDocumentNumber(text)}
      />
    </>
  );
}
