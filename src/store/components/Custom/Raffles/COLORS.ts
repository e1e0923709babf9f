/** The palette of the raffles. */
export const COLORS = {
  primary: '#005CA9',
  secondary: '#6c757d',
  white: '#FFFFFF',
  black: '#000000',
  lightGrey: '#f0f0f0',
  mediumGrey: '#cccccc',
  darkGrey: '#333333',
  red: '#E30613',
  green: '#28a745',
  cardBackground: '#FFFFFF',
  tabIndicator: '#005CA9',
  textLight: '#555555',
};
