/** What an entry of the route tree can be; every text but "Component" names a navigator. */
export const NavigatorType = {
  stack: 'Stack',
  drawer: 'Drawer',
  tab: 'Tab',
  component: 'Component',
} as const;
