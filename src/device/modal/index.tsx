/** Covers the app until it is closed. A press back calls its `onRequestClose`. */
export { Modal } from 'react-native';
