/*
 * Shows the notes that take the place of a whole screen, each in a frame of fixed height.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { SignInNote } from '@/store/components/common/Notice/SignInNote';
import { OrderFailure } from '@/store/components/Custom/OrderDetail/OrderFailure';

import type { Section } from '../Section';

/**
 * The note is an element made once, as the module loads, and Screen only places it. The 400 points
 * of height give a note that fills its parent something to fill.
 */
const onScreen = (note: ReactNode) =>
  function Screen() {
    return <View style={{ height: 400 }}>{note}</View>;
  };

export const notes: Section = {
  title: 'En lugar de una pantalla',
  pieces: {
    SignInNote: onScreen(<SignInNote text="Inicia sesión para ver tus pedidos" />),
    'ScreenNote, de un pedido que falta': onScreen(
      <OrderFailure orderId="1050-01" came="refusal" retry={() => {}} />,
    ),
    LoadFailure: onScreen(
      <LoadFailure fillsScreen title="No pudimos cargar tus pedidos" retry={() => {}} />,
    ),
  },
};
