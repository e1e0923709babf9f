import { parseGeoCoordinates } from './parseGeoCoordinates';
import { readBotText } from './readBotText';
import { readFrame } from './readFrame';

const nothingElse = { productIds: [], califications: [], productSpecificationList: [] };

test.each<[string, string, object]>([
  ['Mira productList:1,2 y productList:3 ', 'Mira  y', { productIds: ['1', '2', '3'] }],
  ['productList:1,,2,', '', { productIds: ['1', '', '2', ''] }],
  ['productList: 1', 'productList: 1', {}],
  ['calification:1,2 calification:3', 'calification:3', { califications: ['1', '2'] }],
  ['Trae productSpecification:7', 'Trae', { productSpecificationList: ['7'] }],
  ['Endpoint request timed out!', 'Endpoint request timed out!', {}],
])('%s', (written, text, lists) => {
  expect(readBotText(written)).toEqual({ text, ...nothingElse, ...lists });
});

test('a search that takes long is told in other words', () => {
  expect(readBotText('Endpoint request timed out productList:1').text).toContain('Un momento');
});

test.each([
  ['{"message":"Ya","msg_type":"status","is_response":false}', { note: 'Ya' }],
  ['{"message":"Ya"}', { text: 'Ya', endsNote: true }],
  ['{"message":"Ya","msg_type":"status"}', { text: 'Ya', endsNote: false }],
  ['Ya', { text: 'Ya', endsNote: true }],
  ['12', { text: '12', endsNote: true }],
  ['{"requestId":"a1"}', undefined],
  ['<html><body>502 Bad Gateway</body></html>', undefined],
])('the frame %s', (written, frame) => {
  expect(readFrame(written)).toEqual(frame);
});

test.each([
  ['-74.05, 4.65', [-74.05, 4.65]],
  ['-74,,x', [-74, 0]],
  ['', null],
  [[], null],
  [undefined, null],
])('the coordinates %j', (stored, numbers) => {
  expect(parseGeoCoordinates(stored)).toEqual(numbers);
});
