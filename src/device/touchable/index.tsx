/** Takes presses, those in the `hitSlop` around it too. */
export { TouchableOpacity } from 'react-native';
