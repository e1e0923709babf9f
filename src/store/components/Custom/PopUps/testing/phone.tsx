import {
  LinkingContext,
  NavigationContext,
  NavigationRouteContext,
} from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';

import { GlobalStateContext } from '@/framework/machines/GlobalStateContext';
import { startMachines } from '@/framework/machines/stateMachines';
import { createLinking } from '@/framework/navigation/createLinking';
import { Layout } from '@/framework/screens/Layout';
import { StyleguideProvider } from '@/framework/styles/StyleguideProvider';
import { placeInStore } from '@/state/links/expressLinks';
import { machine } from '@/state/machines/machine';
import { machineActions } from '@/state/machines/machineActions';
import { openExpress } from '@/state/store/testing/openExpress';
import { Text } from '@/store/components/common/primitives';

const words = ({ text }: { text: string }) => <Text>{text}</Text>;
const config: any = {
  theme: {},
  styles: {},
  sharedComponents: { ui: { words, grid: View, 'store-icons': View }, icons: {}, utils: {} },
};

const options = createLinking(
  {
    rootType: 'Stack',
    initialRouteName: 'ofertas',
    screens: {
      ofertas: { type: 'Component', path: 'ofertas' },
      list: { type: 'Component', path: 'plp-search/:category?' },
      expressList: { type: 'Component', path: 'vrumo/plp-search/:category?' },
      product: { type: 'Component', path: 'product/:slug/p' },
    },
  },
  placeInStore,
);

let host: ReturnType<typeof startMachines>;
let isFocused: boolean;
const listeners: Record<string, () => void> = {};

export const navigation: any = {
  isFocused: () => isFocused,
  addListener(event: string, listener: () => void) {
    listeners[event] = listener;
    return () => {};
  },
  setOptions: jest.fn(),
};

/** A phone whose customer shops in the main store, with a screen in front. */
export function startPhone(): void {
  isFocused = true;
  host = startMachines({ machine, machineActions });
  openExpress();
}

export const send = (name: string, type: string, payload: object) =>
  act(async () => void host.send(name, { type, ...payload }));

/** Another screen covers the one that is drawn, or is left again. */
export const cover = (isCovered: boolean) =>
  act(async () => {
    isFocused = !isCovered;
    listeners[isCovered ? 'blur' : 'focus']?.();
  });

export async function draw(popUp: ReactElement, route = 'home'): Promise<void> {
  const Screen = ({ children }: { children: ReactNode }) => (
    <LinkingContext value={{ options }}>
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={{ key: route, name: route }}>
          <GlobalStateContext value={host}>
            <StyleguideProvider config={config}>
              <Layout>{children}</Layout>
            </StyleguideProvider>
          </GlobalStateContext>
        </NavigationRouteContext>
      </NavigationContext>
    </LinkingContext>
  );
  render(popUp, { wrapper: Screen });
  await act(async () => {});
}

/** The name of what lies over the screen. */
export const shown = (): string | undefined =>
  ['Promoción', 'Actualización'].find((name) => screen.queryByLabelText(name));

export const press = (name: string) =>
  act(async () => void fireEvent.press(screen.getByLabelText(name)));
