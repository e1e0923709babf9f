import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { showAlert } from '@/device/alert';
import { logAttributionEvent } from '@/device/attribution';
import { openUrl } from '@/device/links';
import { Picture } from '@/device/picture';

import { cmsLink as CmsLink } from './cmsLink';
import { ImageComponent } from './ImageComponent';
import { InfoCard } from './InfoCard';
import { SliderInfo } from './SliderInfo';
import { WhatsappChat } from './WhatsappChat';

const mockLinkTo = jest.fn();
let mockSettings = [{ active: true }, { active: false }];
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({
    Navigation: { linkTo: mockLinkTo },
    StateMachine: { getData: () => ({ context: { settings: mockSettings } }) },
  }),
}));
jest.mock('@/framework/screens/useChildren', () => ({ useChildren: () => [] }));
jest.mock('@/device/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/device/attribution', () => ({ logAttributionEvent: jest.fn(async () => 'ok') }));
jest.mock('@/device/links', () => ({ openUrl: jest.fn() }));
jest.mock('@/device/platform', () => ({ systemName: 'android' }));
/** Everything is in view at once. */
jest.mock('../InView/measure', () => ({
  measure: async () => ({ x: 0, y: 0, width: 360, height: 100 }),
}));
jest.useFakeTimers();

const look = () => act(() => jest.advanceTimersByTimeAsync(100));
const events = () => jest.mocked(logAttributionEvent).mock.calls;

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(openUrl).mockReset().mockResolvedValue();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  mockSettings = [{ active: true }, { active: false }];
});

describe('a banner', () => {
  const medicines = 'plp-search/medicamentos';
  const collection = 'plp-search/?collection=13361';
  const props = { name: 'H&M', imageUrl: 'a.png', analyticsTag: 'Banner Huincha 2' };

  test.each([
    [medicines, 'main', `/${medicines}`],
    [medicines, 'express', `/vrumo/${medicines}`],
    [collection, 'express', `/vrumo/${collection}&name=H%26M`],
    [
      'plp-search/?term=te&from=https://example.co',
      'main',
      '/plp-search/?term=te&from=https://example.co',
    ],
  ])('opens %s in the %s store', (redirectionUrl, store, path) => {
    if (store === 'express') mockSettings = [{ active: false }, { active: true }];
    render(<CmsLink props={{ ...props, redirectionUrl }} />);
    fireEvent.press(screen.getByRole('link', { name: 'H&M' }));
    expect(mockLinkTo.mock.calls).toEqual([[path]]);
  });

  test.each([
    ['external', 'https://example.co/a?collection=1'],
    ['internal', 'https://example.co/a?collection=1'],
    ['internal', 'tel:+576015550100'],
  ])('opens quietly what is outside the app (%s, %s)', async (variantUrl, redirectionUrl) => {
    jest.mocked(openUrl).mockRejectedValueOnce(new Error());
    render(<CmsLink props={{ ...props, variantUrl, redirectionUrl }} />);
    await act(async () => fireEvent.press(screen.getByRole('link')));
    expect(openUrl).toHaveBeenCalledWith(redirectionUrl);
    expect(mockLinkTo).not.toHaveBeenCalled();
  });

  test('can be pressed whatever its document holds', () => {
    const odd = { redirectionUrl: null, name: 5, analyticsTag: 7 } as unknown as typeof props;
    render(<CmsLink props={odd} />);
    fireEvent.press(screen.getByRole('link'));
    expect(mockLinkTo.mock.calls).toEqual([['/']]);
  });

  test('reports that it was seen and pressed, and nothing without a tag', async () => {
    const banner = { ...props, redirectionUrl: collection };
    render(<CmsLink props={{ ...banner, analyticsTag: undefined }} />);
    await look();
    fireEvent.press(screen.getByRole('link'));
    expect(events()).toEqual([]);

    render(<CmsLink props={banner} />);
    await look();
    fireEvent.press(screen.getByRole('link'));
    expect(events()).toEqual([
      ['af_Banner_Huincha_2_view_v3', {}],
      [
        'af_Banner_Huincha_2_click_v3',
        { af_value: collection, af_type: 'collection', af_image_url: 'a.png' },
      ],
    ]);
  });

  test('goes with its title when its picture fails, and is never seen then', async () => {
    render(<CmsLink props={{ ...props, text: 'Arroces' }} />);
    fireEvent(screen.UNSAFE_getByType(Picture), 'error');
    await look();
    expect(screen.toJSON()).toBeNull();
    expect(events()).toEqual([]);
  });
});

test('the title of a section opens all of it', () => {
  const link = 'plp-search/?collection=13361';
  const props = { title: 'Ofertas', linkText: 'Ver todas', link, analyticsTag: 'Ver Mas' };
  const { rerender } = render(<SliderInfo props={props} />);
  fireEvent.press(screen.getByRole('link', { name: 'Ver todas, Ofertas' }));
  expect(mockLinkTo.mock.calls).toEqual([[`/${link}&name=Ofertas`]]);
  expect(events()).toEqual([['af_Ver_Mas_click_v3', { af_value: link, af_type: 'collection' }]]);

  const odd = { ...props, link: null } as unknown as typeof props;
  rerender(<SliderInfo props={odd} />);
  fireEvent.press(screen.getByRole('link'));
  expect(mockLinkTo).toHaveBeenLastCalledWith('/');

  rerender(<SliderInfo props={{ ...props, title: undefined }} />);
  expect(screen.toJSON()).toBeNull();
});

test.each([
  ['/plp-search/frutas', [['/plp-search/frutas']], []],
  ['https://example.co/frutas', [], [['https://example.co/frutas']]],
])('a card opens %s as it stands, in either store', (redirecTo, inside, outside) => {
  mockSettings = [{ active: false }, { active: true }];
  render(<InfoCard props={{ text: 'Frutas', redirecTo }} />);
  fireEvent.press(screen.getByRole('link'));
  expect([mockLinkTo.mock.calls, jest.mocked(openUrl).mock.calls]).toEqual([inside, outside]);
});

test.each([
  ['a card', <InfoCard key="" props={{ text: 'Frutas', redirecTo: '/a' }} />, ['/a', 'Frutas']],
  ['a picture', <ImageComponent key="" props={{ uri: 'a.png' }} />, ['a.png', 'banner-home']],
  ['a picture without anything', <ImageComponent key="" />, [undefined, 'banner-home']],
])('%s reports once that it was seen', async (_, block, [af_content_id, af_content]) => {
  render(block);
  await look();
  await look();
  expect(events()).toEqual([['af_banner', { af_content_id, af_content }]]);
});

describe('the chat with customer service', () => {
  const press = () => act(async () => fireEvent.press(screen.getByRole('button')));

  test.each([
    ['android', 'https://api.whatsapp.com/send?&phone=+573001112233'],
    ['ios', 'https://api.whatsapp.com/send?&phone=573001112233'],
  ])('opens on %s', async (system, address) => {
    jest.requireMock('@/device/platform').systemName = system;
    render(<WhatsappChat props={{ phone: '573001112233' }} />);
    await press();
    expect(openUrl).toHaveBeenCalledWith(address);
    expect(showAlert).not.toHaveBeenCalled();
    expect(events().map(([name]) => name)).toEqual([
      'whatsapp_chat_button_rendered',
      'whatsapp_chat_button_clicked',
    ]);
  });

  test.each([
    ['', 'Please insert mobile no'],
    ['573001112233', 'Make sure WhatsApp installed on your device'],
  ])('says what is missing for the number %j', async (phone, message) => {
    jest.mocked(openUrl).mockRejectedValueOnce(new Error());
    render(<WhatsappChat props={{ phone }} />);
    await press();
    expect(jest.mocked(showAlert).mock.calls).toEqual([[message]]);
  });

  test('reports itself even when it is off', () => {
    render(<WhatsappChat props={{ active: false }} />);
    expect(screen.toJSON()).toBeNull();
    expect(events()).toEqual([['whatsapp_chat_button_rendered', {}]]);
  });
});
