import { AppRegistry, Text } from 'react-native';
import { createElement } from 'react';
import Constants from 'expo-constants';
AppRegistry.registerComponent(
  'main',
  () => () => createElement(Text, null, JSON.stringify(Constants.expoConfig?.extra)),
);
