import { routes } from '@/content/routes';
import { startMachines, stateMachines } from '@/framework/machines/stateMachines';
import { createLinking } from '@/framework/navigation/createLinking';

import { machine } from '../machines/machine';
import { machineActions } from '../machines/machineActions';
import { openExpress } from '../store/testing/openExpress';
import { placeInStore, useExpressLink } from './expressLinks';

const { getStateFromPath } = createLinking(routes, placeInStore);
const screenOf = (path: string) => {
  useExpressLink.setState({ path: undefined });
  let [route] = getStateFromPath(path)!.routes;
  while (route?.state) [route] = route.state.routes;
  return [route?.name, (route?.params as { department?: string })?.department];
};

beforeEach(() => {
  startMachines({ machine, machineActions });
  openExpress();
});

test.each([
  ['/vrumo/plp-search/licores', 'plp-search', 'licores', true],
  ['vrumo/plp-search/licores?name=Licores', 'plp-search', 'licores', true],
  ['/vrumo', 'home', undefined, true],
  ['/vrumo?utm_source=correo', 'home', undefined, true],
  ['/plp-search/licores', 'plp-search', 'licores', false],
  ['/product/ron/p/x/vrumo', 'product', undefined, false],
])('in the main store %s opens its "%s" (%s), and waits: %s', (path, name, department, waits) => {
  expect(screenOf(path)).toEqual([name, department]);
  expect(useExpressLink.getState().path).toBe(waits ? path : undefined);
});

test('who follows another link before they are taken over wants to be there', () => {
  getStateFromPath('/vrumo/plp-search/licores');
  getStateFromPath('/product/ron/p');
  expect(useExpressLink.getState().path).toBeUndefined();
});

test('in the express store its links lead there at once', () => {
  stateMachines.send('settingsStore', 'SWITCH_STORE', { vrumo: true });
  expect(screenOf('/vrumo/plp-search/licores')).toEqual(['plp-search-vrumo', 'licores']);
  expect(screenOf('/home?utm_source=correo')).toEqual(['home_vrumo', undefined]);
  const [tabs] = getStateFromPath('/home/my-profile')!.routes;
  expect([tabs?.name, tabs?.state?.routes[0]?.name]).toEqual(['vrumo', 'my-profile.customer']);
  expect(useExpressLink.getState().path).toBeUndefined();
});
