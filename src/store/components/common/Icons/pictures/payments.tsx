/*
 * Draws the small payment cards, each 34 by 22 units, as line drawings that need no font.
 * `payment` hands the ground's colour to `inked` and fills a rounded rectangle with the ink it
 * gets back, then lays the sign over it, so a sign has to stand out against its own ground. A sign
 * is either a few shapes placed in the card's coordinates or a `word`, which sets capitals from
 * `letters` side by side around the card's centre.
 */
import type { ReactNode } from 'react';

import { Circle, G, Rect } from '@/device/svg';

import { Line } from '../drawing';
import { inked } from './inked';

/** A small card on its own ground. */
const payment = (ground: string, sign: ReactNode) =>
  inked(
    (ink) => (
      <>
        <Rect width={34} height={22} rx={3.5} fill={ink} stroke="none" />
        {sign}
      </>
    ),
    ground,
    { width: 34, height: 22 },
  );

/** Capitals 7 high and 5 wide, drawn so that they look alike before the fonts are there. */
const letters = {
  A: 'M0 7l2.5-7L5 7M.9 4.7h3.2',
  C: 'M4.6 1.1A2.8 2.8 0 0 0 2.7.2C1.1.2 0 1.6 0 3.5s1.1 3.3 2.7 3.3a2.8 2.8 0 0 0 1.9-.9',
  E: 'M4.6 0H.6v7h4M.6 3.4h3.5',
  I: 'M2.5 0v7',
  M: 'M.2 7V0l2.2 3.8L4.6 0v7',
  N: 'M.6 7V0L5 7V0',
  P: 'M.4 7V0h2.3a2.1 2.1 0 0 1 0 4.2H.4',
  S: 'M4.5 1.1C4 .4 3.3 0 2.5 0 1.3 0 .5.7.5 1.7c0 2.4 4.2 1.3 4.2 3.6C4.7 6.4 3.8 7 2.6 7 1.6 7 .8 6.6.3 5.8',
  T: 'M0 0h5M2.5 0v7',
  V: 'M.2 0l2.3 7L4.8 0',
  X: 'M.2 0l4.6 7M4.8 0L.2 7',
};

/** In the middle of the card; a long word is a little smaller. */
const word = (text: string) => (
  <G transform={`translate(17 11) scale(${text.length > 3 ? 0.88 : 1})`}>
    {[...text].map((letter, place) => (
      <G key={place} transform={`translate(${7 * place - 3.5 * text.length + 1} -3.5)`}>
        <Line d={letters[letter as keyof typeof letters]} stroke="#fff" strokeWidth={1.4} />
      </G>
    ))}
  </G>
);

/**
 * A word can use just the capitals that `letters` holds: the cast in `word` keeps the type checker
 * from noticing a missing one. Letters stand 7 apart around the centre. The four of AMEX start at
 * -13, -6, 1 and 8 and end at 13, which the scale of 0.88 brings to about 11.4 on either side of
 * 17. The three of PSE reach 9.5 at full size.
 */
export const payments = {
  AmexIcon: payment('#2F6F9F', word('AMEX')),
  CardPaymentIcon: payment(
    '#005CA9',
    <>
      <Rect y={4.5} width={34} height={4} fill="#1D1D1B" stroke="none" />
      <Rect x={4} y={12.5} width={6} height={4.5} rx={1} fill="#FFD54A" stroke="none" />
      <Line d="M22 16h8" stroke="#fff" strokeWidth={1.5} />
    </>,
  ),
  CashIcon: payment(
    '#2E7D4F',
    <>
      <Rect
        x={2.5}
        y={2.5}
        width={29}
        height={17}
        rx={1.5}
        fill="none"
        stroke="#fff"
        strokeOpacity={0.6}
      />
      <Circle cx={17} cy={11} r={4.75} fill="#fff" stroke="none" />
      <Circle cx={7} cy={11} r={1.25} fill="#fff" stroke="none" />
      <Circle cx={27} cy={11} r={1.25} fill="#fff" stroke="none" />
    </>,
  ),
  PseIcon: payment('#1F3B73', word('PSE')),
  TCN: payment('#E30613', word('TCN')),
};

/** The brands of cards, which only the screens of orders tell apart. */
export const VisaIcon = payment('#1A3C8B', word('VISA'));
/**
 * The discs span 6.5 to 27.5, so the pair is centred on 17, and they overlap from 14.5 to 19.5.
 * The second must come last, because its opacity of 0.85 lets the first shine through there.
 */
export const MasterCardIcon = payment(
  '#EEEEEE',
  <>
    <Circle cx={13} cy={11} r={6.5} fill="#D9302B" stroke="none" />
    <Circle cx={21} cy={11} r={6.5} fill="#F2A33A" fillOpacity={0.85} stroke="none" />
  </>,
);
/**
 * The white disc has to follow the blue one: it leaves a blue ring 2 wide, from radius 6 to 8. The
 * two arcs mirror each other, 2.4 to the left and right of the middle at 17.
 */
export const DinersIcon = payment(
  '#E8EEF4',
  <>
    <Circle cx={17} cy={11} r={8} fill="#1B5E9B" stroke="none" />
    <Circle cx={17} cy={11} r={6} fill="#fff" stroke="none" />
    <Line
      d="M14.6 7.2a4.6 4.6 0 0 0 0 7.6M19.4 7.2a4.6 4.6 0 0 1 0 7.6"
      stroke="#1B5E9B"
      strokeWidth={2.2}
    />
  </>,
);
/** The card of an energy company, on whose bill customers pay. */
export const CodensaIcon = payment(
  '#2B8A3E',
  <Line
    d="M18.5 3.5l-6 8.5h4.5l-1.5 6.5 6-8.5H17Z"
    fill="#FFD54A"
    stroke="#FFD54A"
    strokeWidth={1}
  />,
);
