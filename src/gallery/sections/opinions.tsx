/*
 * Shows the rating of a chat before and after a value is saved, and the form for a comment. The
 * customer is the same in all three, and the callbacks do nothing, so a tap saves no value here.
 */
import { StyleSheet, View } from 'react-native';

import {
  ChatCalification,
  type ChatCalificationProps,
} from '@/store/components/Custom/NuaChat/ChatCalification';
import { CommentModal } from '@/store/components/Custom/NuaChat/CommentModal';

import type { Section } from '../Section';

const customer = { userId: 'ana', isLoggedIn: false };
const rating: ChatCalificationProps = {
  ...customer,
  califications: ['1', '2', '3', '4', '5'],
  onSaveValue: () => {},
  onOpenComment: () => {},
};

export const opinions: Section = {
  title: 'Opinión sobre Nua',
  pieces: {
    'Calificación por dar': () => <ChatCalification {...rating} />,
    'Calificación dada': () => <ChatCalification {...rating} savedValue="4" />,
    Comentario: () => (
      <View style={styles.sheet}>
        <CommentModal {...customer} onClose={() => {}} onFinish={() => {}} />
      </View>
    ),
  },
};

/**
 * Declared after the section that uses it, which works because styles is read only when the piece
 * renders, after the whole module has run.
 */
const styles = StyleSheet.create({ sheet: { height: 480 } });
