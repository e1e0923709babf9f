import { startMachine } from '@/framework/machines/startMachine';

import actions from './actions';
import { topSearches } from './definition';

function start() {
  const machine = startMachine(topSearches, actions);
  const search = (searchRecent: string) => machine.send({ type: 'SEARCH_RECENT', searchRecent });
  return { ...machine, search };
}

test('recent terms stand newest first, each once whatever its case and the blanks around it', () => {
  const { search, send, state } = start();
  search('too early');
  send({ type: 'OPEN_SEARCH' });
  for (const term of ['café', 'Arroz', 'CAFÉ ', 'arroz', '', 'leche']) search(term);
  expect(state().context.searchRecent).toEqual(['leche', 'Arroz', 'café']);

  send({ type: 'CLEAR_SEARCH_RECENT', searchRecent: [] });
  expect(state().context.searchRecent).toEqual([]);
});

test('the first five suggestions are kept, also when an answer without any follows', () => {
  const failures = jest.spyOn(console, 'error');
  const { send, state } = start();
  const terms = ['a', 'b', 'c', 'd', 'e', 'f'];
  send({ type: 'OPEN_SEARCH' });
  send({ type: 'SET_SUGGESTIONS', suggestions: terms.map((term) => ({ term })) });
  send({ type: 'SET_SUGGESTIONS', suggestions: 'searches' });
  send({ type: 'SET_SUGGESTIONS_VRUMO', suggestionsVrumo: terms });
  expect(state().context).toMatchObject({
    suggestions: ['a', 'b', 'c', 'd', 'e'],
    suggestionsVrumo: terms,
  });
  expect(failures).not.toHaveBeenCalled();
});

test('a search takes no more terms', () => {
  const { search, send, state } = start();
  send({ type: 'OPEN_SEARCH_VRUMO' });
  send({ type: 'SEARCH' });
  search('late');
  send({ type: 'ERROR', errorMessage: 'no' });
  expect(state()).toMatchObject({
    value: 'searching',
    context: { searchRecent: [], errorMessage: 'no' },
  });
  send({ type: 'SUCCESS' });
  expect(state().context.errorMessage).toBeNull();
});
