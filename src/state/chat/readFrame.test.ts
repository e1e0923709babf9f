import { isFromGateway, readFrame } from './readFrame';

test.each([
  ['{"message":"Ya","msg_type":"status","is_response":false}', { note: 'Ya' }],
  ['{"message":"Ya"}', { text: 'Ya', endsNote: true }],
  ['{"message":"Ya","msg_type":"status"}', { text: 'Ya', endsNote: false }],
  ['<3 Gracias por escribir', { text: '<3 Gracias por escribir', endsNote: true }],
  ['12', { text: '12', endsNote: true }],
  ['{"requestId":"a1"}', undefined],
  ['null', undefined],
  ['{"message":" "}', undefined],
  ['', undefined],
])('the frame %s', (written, frame) => {
  expect(readFrame(written)).toEqual(frame);
});

test.each([
  ['\n<!DOCTYPE html><title>502 Bad Gateway</title>', true],
  ['<html><body>502 Bad Gateway</body></html>', true],
  ['{"message":"Internal server error","connectionId":"c1","requestId":"r1"}', true],
  ['<3 Gracias por escribir', false],
])('whether %s is from a gateway', (written, isOne) => {
  expect(isFromGateway(written)).toBe(isOne);
});
