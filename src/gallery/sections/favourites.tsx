import { useState } from 'react';

import { useStyles } from '@/framework/styles/useStyles';
import { AddToCartList } from '@/store/components/Custom/CustomList/AddToCartList';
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

const bar = (state: 'waiting' | 'filled') =>
  function Bar() {
    const skus = [{ skuId: '9001', found: 'failed', mayBeExpress: false } as const];
    return <AddToCartList style="custom-list" list={{ state, skus, emptyList: async () => {} }} />;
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
    'AddToCartList, esperando': bar('waiting'),
    'AddToCartList, con productos': bar('filled'),
  },
};
