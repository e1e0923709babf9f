/** Has what scrolls load again when the customer pulls it down from its top. */
export { RefreshControl } from 'react-native';
