import { readBotText } from './readBotText';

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
