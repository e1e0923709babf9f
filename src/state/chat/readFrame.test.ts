import { readFrame } from './readFrame';

test.each([
  ['{"message":"Ya","msg_type":"status","is_response":false}', { note: 'Ya' }],
  ['{"message":"Ya"}', { text: 'Ya', endsNote: true }],
  ['{"message":"Ya","msg_type":"status"}', { text: 'Ya', endsNote: false }],
  ['Ya', { text: 'Ya', endsNote: true }],
  ['12', { text: '12', endsNote: true }],
  ['{"requestId":"a1"}', undefined],
  ['null', undefined],
  ['<html><body>502 Bad Gateway</body></html>', undefined],
])('the frame %s', (written, frame) => {
  expect(readFrame(written)).toEqual(frame);
});
