/*
 * Tests how marks and comments are sent, with the posting service alone replaced by a mock. The
 * components run with the real sending and draft code, so the calls that reach the mock show what
 * would go out. In these tests an empty array stands for an opinion that was not taken and { ok:
 * true } for one that was. Drafts outlive a rendered component, which the comment tests rely on.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { postCalificationPersonalShopper } from '@/state/chat/assistantServices';

import { ChatCalification } from './ChatCalification';
import { CommentModal } from './CommentModal';

// Jest hoists this above the imports, so the components already load the mock.
jest.mock('@/state/chat/assistantServices', () => ({ postCalificationPersonalShopper: jest.fn() }));
const post = jest.mocked(postCalificationPersonalShopper);

const customer = { userId: 'ana', isLoggedIn: true };
/**
 * The async act lets the promises started by the press settle, so that the next line sees the
 * finished screen.
 */
const press = (name: string) =>
  act(async () => {
    fireEvent.press(screen.getByText(name));
  });

// mockReset also drops answers queued with mockResolvedValueOnce, so one left unused can't reach
// the next test.
beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  post.mockReset();
});

test('a conversation gets one mark, which can be given again while it was not taken', async () => {
  const comment = jest.fn();
  function Rating() {
    const [savedValue, setSavedValue] = useState<string>();
    return (
      <ChatCalification
        {...customer}
        califications={['', '1', '4', '5', '6']}
        savedValue={savedValue}
        onSaveValue={setSavedValue}
        onOpenComment={comment}
      />
    );
  }
  render(<Rating />);
  const faces = () => screen.getAllByRole('radio');
  const mark = (name: string) =>
    act(async () => {
      fireEvent.press(screen.getByLabelText(name));
    });
  // Five values go in and three faces come out, so not every value gets a face.
  expect(faces()).toHaveLength(3);

  post.mockResolvedValueOnce([]);
  await mark('Buena');
  expect(screen.getByText(/^No pudimos enviar tu calificación/)).toBeTruthy();
  expect(screen.queryByText('Deja tu comentario')).toBeNull();

  // Keeps hold of the promise's resolve, so that the request stays open while another face is
  // pressed.
  let take = (_answer: unknown) => {};
  post.mockReturnValueOnce(new Promise((resolve) => (take = resolve)));
  await mark('Buena');
  await mark('Muy mala');
  await act(async () => take({ ok: true }));
  // Two calls in all, both with '4': the failed attempt and its repetition. "Muy mala", pressed
  // while the second was open, sent nothing.
  expect(post.mock.calls).toEqual(Array(2).fill(['ana', true, 'rating', '4']));
  expect(screen.queryByText(/^No pudimos/)).toBeNull();
  expect(screen.getByRole('radio', { checked: true })).toBe(screen.getByLabelText('Buena'));
  expect(faces().every((face) => face.props.accessibilityState.disabled)).toBe(true);

  await press('Deja tu comentario');
  expect(comment).toHaveBeenCalledTimes(1);
});

test('a comment waits until it is sent, also where the phone closes the chat meanwhile', async () => {
  // Looks the field up anew at each call, because the modal is mounted twice and the first field
  // is gone by then.
  const field = () => screen.getByLabelText('Tu comentario').props;
  const open = () =>
    render(<CommentModal {...customer} onClose={jest.fn()} onFinish={jest.fn()} />);
  open();
  fireEvent.changeText(screen.getByLabelText('Tu comentario'), 'Muy amable');
  screen.unmount();
  open();
  expect(field().value).toBe('Muy amable');

  post.mockResolvedValueOnce({ ok: true });
  await press('Enviar comentario');
  expect(field().value).toBe('');
});

test('a comment that was not taken stays to be sent again', async () => {
  const finish = jest.fn();
  render(<CommentModal {...customer} onClose={jest.fn()} onFinish={finish} />);
  const field = screen.getByLabelText('Tu comentario');
  // Blanks alone leave the button disabled, so the press must not reach the service.
  fireEvent.changeText(field, '  ');
  await press('Enviar comentario');
  expect(post).not.toHaveBeenCalled();

  fireEvent.changeText(field, ' Muy amable ');
  expect(screen.getByText('12/300')).toBeTruthy();
  // Queues one answer for each of the two presses below: the first is refused, the second taken.
  post.mockResolvedValueOnce([]).mockResolvedValueOnce({ ok: true });
  await press('Enviar comentario');
  expect(screen.getByText(/^No pudimos enviar tu comentario/)).toBeTruthy();
  // The spaces are still there after the failure, while the call checked at the end carries the
  // trimmed text.
  expect(field.props.value).toBe(' Muy amable ');
  expect(finish).not.toHaveBeenCalled();

  await press('Enviar comentario');
  expect(post).toHaveBeenLastCalledWith('ana', true, 'rating_comment', 'Muy amable');
  expect(finish).toHaveBeenCalledTimes(1);
});
