import { parseJwt } from './parseJwt';

test('a segment keeps its accents, and what is no segment raises', () => {
  const token = Buffer.from('{"channel":"5","region":"Bogotá"}').toString('base64');
  expect(parseJwt(token)).toEqual({ channel: '5', region: 'Bogotá' });
  for (const damaged of ['%%', 'bm8=', '/////w==']) expect(() => parseJwt(damaged)).toThrow();
});
