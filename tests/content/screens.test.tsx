import { act, render, screen, within } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import blocks from '@/content/blocks';
import { rawHooks } from '@/content/hooks';
import { routes } from '@/content/routes';
import { sharedComponents } from '@/content/sharedComponents';
import { styles } from '@/content/styles';
import theme from '@/theme';
import { App } from '@/framework/app/App';
import { commerceConfig } from '@/framework/config/commerceConfig';
import { stateMachines } from '@/framework/machines/stateMachines';
import { linkTo, navigation } from '@/framework/navigation/linkTo';
import { drawable } from '@/main/remoteScreens/drawable';
import { useCartStore } from '@/state/cart/useCartStore';
import { machine } from '@/state/machines/machine';
import { machineActions } from '@/state/machines/machineActions';

import { byOtherHands } from './byOtherHands';
import { entriesOf } from './entriesOf';

jest.mock('@/device/http', () => ({ httpRequest: () => new Promise(() => {}) }));

const phone = {
  frame: { x: 0, y: 0, width: 360, height: 640 },
  insets: { top: 24, bottom: 0, left: 0, right: 0 },
};

/** Screens that show data from the screen before. A link to one of them leads on to another screen. */
const needHanding = ['winners-landing', 'my-raffles-details', 'my-raffles-winners'];

/** What went wrong with the parts that can't be drawn, also below: a long screen draws the rest of itself later. */
const failures = () =>
  screen
    .queryAllByRole('alert', { includeHiddenElements: true })
    .map((box) => within(box).getByText(/./, { includeHiddenElements: true }).props.children);

test.each([
  ['the app', blocks],
  ['others', drawable(byOtherHands(blocks))],
])('every screen of %s can be opened, and all of it is drawn', async (_, screens) => {
  jest.spyOn(console, 'log').mockImplementation();
  render(
    <SafeAreaProvider initialMetrics={phone}>
      <App
        config={commerceConfig}
        graphql={{}}
        blocks={screens}
        routes={routes}
        theme={theme}
        sharedComponents={sharedComponents}
        styles={styles}
        hooks={rawHooks}
        stateMachines={{ machine, machineActions }}
      />
    </SafeAreaProvider>,
  );
  await screen.findByLabelText('Norvanta');
  stateMachines.send('settingsStore', 'ADD_SETTINGS', { appSettings: { salesChannel: '5' } });
  // Without an e-mail address the screens for its code lead on, and without products so does the checkout.
  stateMachines.send('authentication', 'EMAIL_GUEST', { email: 'ana@example.co' });
  useCartStore.setState({ items: [{ id: '1', uniqueId: '1', quantity: 1, name: 'Arroz' }] });

  for (const { entry, names, link } of entriesOf(routes)) {
    if (entry.screens) continue;
    const name = names.at(-1)!;
    await act(async () => {
      // Each store's home leads to the other one while the customer shops there.
      const vrumo = link.startsWith('/vrumo');
      stateMachines.send('settingsStore', 'SWITCH_STORE', { vrumo, norvanta: !vrumo });
      if (needHanding.includes(name)) navigation.navigate(name, {});
      else linkTo(link);
    });
    expect(navigation.getCurrentRoute()?.name).toBe(name);
    expect([link, failures()]).toEqual([link, []]);
    expect(screen.queryByText('No pudimos mostrar esta pantalla.')).toBeNull();
  }
});
