import { useState } from 'react';

import { useStyles } from '@/framework/styles/useStyles';
import { NameForm, type NameFormProps } from '@/store/components/Custom/CustomList/NameForm';

import type { Section } from '../Section';

const nameForm = ({ name = '', ...props }: Partial<NameFormProps>) =>
  function TypedName() {
    const sheet = useStyles('custom-list');
    const [typed, setTyped] = useState(name);
    return (
      <NameForm
        sheet={sheet}
        title="Crear lista de favoritos"
        text="Escribe un nombre para tu lista, en ella podrás agregar tus productos favoritos."
        buttonText="Crear lista"
        name={typed}
        onChangeName={setTyped}
        isBusy={false}
        onSend={() => {}}
        {...props}
      />
    );
  };

export const favourites: Section = {
  title: 'Listas de favoritos',
  pieces: {
    'NameForm, vacío': nameForm({ isDisabled: true }),
    'NameForm, con un nombre que ya existe': nameForm({
      name: 'Mercado de la semana',
      message: 'Existe una lista con el mismo nombre',
    }),
    'NameForm, ocupado': nameForm({ name: 'Asado', isBusy: true }),
  },
};
