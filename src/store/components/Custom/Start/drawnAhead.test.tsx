import { act, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { logAttributionEvent } from '@/device/attribution';
import { initialMessage } from '@/device/pushMessages';
import { requestReview } from '@/device/review';
import { onUncaughtFailure } from '@/device/uncaughtFailures';
import { useDeepLinkHandler } from '@/framework/links/useDeepLinkHandler';
import { startMachines } from '@/framework/machines/stateMachines';
import { FirstSight } from '@/framework/screens/FirstSight';
import { storageHelper } from '@/framework/storage/storageHelper';
import { machine } from '@/state/machines/machine';
import { machineActions } from '@/state/machines/machineActions';
import { WhatsappChat } from '@/store/components/common/Banners/WhatsappChat';

import { HeaderVrumo } from '../Header/HeaderVrumo';
import { useUpkeep } from '../Header/useUpkeep';
import { PopUp } from '../PopUps/PopUp';
import { Slider } from '../Slider/Slider';
import { UserInformationModal } from '../SupportOverlay/UserInformationModal';

let mockIsFocused: boolean;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
  useFocusEffect: () => {},
  useRoute: () => ({ name: 'home' }),
}));
jest.mock('@/device/attribution', () => ({ logAttributionEvent: jest.fn(async () => 'ok') }));
jest.mock('@/device/pushMessages', () => ({ initialMessage: jest.fn(async () => null) }));
jest.mock('@/device/review', () => ({ requestReview: jest.fn(async () => {}) }));
jest.mock('@/device/uncaughtFailures', () => ({ onUncaughtFailure: jest.fn(() => () => {}) }));
jest.mock('@/framework/navigation/useLinkTo', () => ({ useLinkTo: () => jest.fn() }));
jest.mock('@/framework/screens/ExtensionProvider', () => {
  const screen = { hooks: {} };
  return { useExtension: () => screen };
});
jest.mock('@/framework/commerce/useCommons', () => {
  const { stateMachines: StateMachine } = jest.requireActual('@/framework/machines/stateMachines');
  return { useCommons: () => ({ Navigation: { route: () => ({ name: 'home' }) }, StateMachine }) };
});
const mockUpdate = jest.fn();
jest.mock('../PopUps/ModalUpdate', () => ({ ModalUpdate: () => mockUpdate() ?? null }));

function Links() {
  useDeepLinkHandler({ getRouteFirebaseDeepLink: async () => {} });
  return null;
}
function Upkeep() {
  useUpkeep();
  return null;
}
const storeData = jest.spyOn(storageHelper, 'storeData');
const banners = [{ href: 'a', name: 'A', image: 'a.png', analyticsTag: 'A' }];

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.clearAllMocks();
  startMachines({ machine, machineActions });
});

test.each<[string, () => ReactElement, jest.Mock | jest.SpyInstance]>([
  [
    'the report of a banner',
    () => <Slider props={{ banners }} />,
    jest.mocked(logAttributionEvent),
  ],
  ['the report of the chat’s button', () => <WhatsappChat />, jest.mocked(logAttributionEvent)],
  ['the question for a review', () => <Upkeep />, jest.mocked(requestReview)],
  ['a tapped push message', () => <Links />, jest.mocked(initialMessage)],
  ['the first launch, with its tips', () => <HeaderVrumo style={{}} />, storeData],
  [
    'a pop-up',
    () => <PopUp name="PopUpUpdate" props={{ openWith: { active: true } }} />,
    mockUpdate,
  ],
  [
    'the word of a failure',
    () => <UserInformationModal props={{ isActive: true }} />,
    jest.mocked(onUncaughtFailure),
  ],
])('%s waits until somebody sees the home that was drawn ahead', async (_, draw, happens) => {
  const home = () => <FirstSight>{draw()}</FirstSight>;
  mockIsFocused = false;
  render(home());
  await act(async () => {});
  expect(happens).not.toHaveBeenCalled();

  for (mockIsFocused of [true, false, true]) {
    screen.rerender(home());
    await act(async () => {});
  }
  expect(happens).toHaveBeenCalled();
});
