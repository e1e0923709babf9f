/*
 * Draws the pictures for screens that have nothing to show. Most go through scene, which lays a
 * pale disc and a ground shadow in a box of 120 by 120 and then the objects over them. The
 * caller's colour reaches the objects as ink, while the tints stay fixed. Shapes are painted in
 * the order they are written, so white areas and things further back come before the outlines and
 * objects that cover them.
 */
import type { ReactNode } from 'react';
import type { ColorValue } from 'react-native';

import { Circle, Ellipse, G, type PathProps, Rect } from '@/device/svg';

import { Glyph, Line } from '../drawing';
import { cart } from '../glyphs';
import { inked } from './inked';
import { heart } from './things';

/**
 * Shared by the scenes, so a change here shows in each picture that uses the tint.
 */
const tints = { pale: '#EAF2F9', soft: '#BFD7EA', accent: '#FFD54A' };

/** A friendly drawing where a screen has nothing to list. */
const scene = (things: (ink: ColorValue) => ReactNode) =>
  inked(
    (ink) => (
      <>
        <Circle cx={60} cy={60} r={56} fill={tints.pale} stroke="none" />
        <Ellipse cx={60} cy={101} rx={30} ry={3} fill={tints.soft} stroke="none" />
        {things(ink)}
      </>
    ),
    '#005CA9',
    { width: 120, height: 120 },
  );

/**
 * The props are spread after the width, so a caller can replace the 3, as the lines of
 * EmptyListIcon do with 4.
 */
const Bold = (props: PathProps) => <Line strokeWidth={3} {...props} />;

/**
 * The ticket and star paths are declared further down. That works because they are read inside
 * functions that run on rendering; reading them while this object is built would throw.
 * FavoriteCart goes around scene, since at 30 by 30 it is a small icon without a backdrop. In
 * EmptyRaffleIcon each ticket is turned about its own middle and then moved into place, and the
 * dotted line at x = 13 meets the middle of the notches, which run from 8 to 18.
 */
export const emptyPlaces = {
  CartEmpty: scene((ink) => (
    <>
      <Bold d="M36.5 50H96l-6.8 25.5a6 6 0 0 1-5.8 4.5H49.5a6 6 0 0 1-5.9-4.7Z" fill="#fff" />
      <Bold d="M54 58.5l2 13.5M67 58.5V72M80 58.5L78 72" stroke={tints.soft} />
      <Bold
        d="M22 36h7.5a4 4 0 0 1 3.9 3.1l10.2 36.2a6 6 0 0 0 5.9 4.7h33.9a6 6 0 0 0 5.8-4.5L96 50H36.5"
        stroke={ink}
      />
      <Circle cx={54} cy={94} r={5.5} fill="#fff" stroke={ink} strokeWidth={3} />
      <Circle cx={80} cy={94} r={5.5} fill="#fff" stroke={ink} strokeWidth={3} />
      <Bold d="M58 40c0-11 7-18 18-18 0 11-7 18-18 18Z" fill={tints.accent} stroke={ink} />
    </>
  )),
  EmptyListIcon: scene((ink) => (
    <>
      <Rect x={32} y={25} width={56} height={74} rx={8} fill="#fff" stroke={ink} strokeWidth={3} />
      <Rect
        x={47}
        y={18}
        width={26}
        height={14}
        rx={5}
        fill={tints.accent}
        stroke={ink}
        strokeWidth={3}
      />
      {[48, 64, 80].map((y) => (
        <G key={y}>
          <Circle cx={45} cy={y} r={3.5} fill="none" stroke={tints.soft} strokeWidth={3} />
          <Bold d={`M56 ${y}h20`} stroke={tints.soft} strokeWidth={4} />
        </G>
      ))}
    </>
  )),
  EmptyRaffleIcon: scene((ink) => (
    <>
      <G transform="translate(62 46) rotate(14)">
        <Bold d={ticket} fill={tints.soft} stroke={ink} />
      </G>
      <G transform="translate(60 64) rotate(-12)">
        <Bold d={ticket} fill="#fff" stroke={ink} />
        <Bold d="M13-9v18" stroke={tints.soft} strokeDasharray="0.1 6" />
        <G transform="translate(-13 0)">
          <Bold d={star} fill={tints.accent} stroke={ink} strokeWidth={2.5} />
        </G>
      </G>
    </>
  )),
  FavoriteCart: inked(
    (ink) => (
      <>
        <Glyph d={cart} size={26} x={1.5} y={5.5} stroke={ink} />
        <Glyph d={heart} size={12} x={11.5} y={0.5} fill="#E30613" stroke="#E30613" />
      </>
    ),
    '#005CA9',
    { width: 30, height: 30 },
  ),
};

/** Drawn around its own middle, with a notch at both ends of the line where it tears. */
const ticket =
  'M-34-20H8a5 5 0 0 0 10 0h16a4 4 0 0 1 4 4v32a4 4 0 0 1-4 4H18a5 5 0 0 0-10 0h-42a4 4 0 0 1-4-4v-32a4 4 0 0 1 4-4Z';

/**
 * Drawn around the point (0, 0), so a translate names where its middle goes and a scale does not
 * shift it. Outlines scale with it: in EmptyPointsIcon 2.25 times 1.3 gives about 2.9, close to
 * the 3 of the coins.
 */
const star = 'M0-10.5L3.1-4.2 10-3.2 5 1.6 6.2 8.5 0 5.3-6.2 8.5-5 1.6-10-3.2-3.1-4.2Z';

/** Stands where points, and what they are good for, will be. */
export const EmptyPointsIcon = scene((ink) => (
  <>
    <Circle cx={75} cy={46} r={19} fill={tints.soft} stroke={ink} strokeWidth={3} />
    <Circle cx={50} cy={66} r={26} fill="#fff" stroke={ink} strokeWidth={3} />
    <G transform="translate(50 66) scale(1.3)">
      <Bold d={star} fill={tints.accent} stroke={ink} strokeWidth={2.25} />
    </G>
  </>
));

/** Stands where a talk will be. */
export const EmptyChatIcon = scene((ink) => (
  <>
    <Bold
      d="M58 48h30a7 7 0 0 1 7 7v18a7 7 0 0 1-7 7v9l-11-9H58Z"
      fill={tints.accent}
      stroke={ink}
    />
    <Bold
      d="M34 32h38a7 7 0 0 1 7 7v22a7 7 0 0 1-7 7H53L41 79V68h-7a7 7 0 0 1-7-7V39a7 7 0 0 1 7-7Z"
      fill="#fff"
      stroke={ink}
    />
    <Bold d="M41 50h.01M53 50h.01M65 50h.01" stroke={tints.soft} strokeWidth={6} />
  </>
));

/** Stands on a screen for customers alone when a guest opens it. */
export const UnknownCustomerIcon = scene((ink) => (
  <>
    <Bold
      d="M31 92c0-15 12-26 29-26s29 11 29 26a5 5 0 0 1-5 5H36a5 5 0 0 1-5-5Z"
      fill={tints.accent}
      stroke={ink}
    />
    <Circle cx={60} cy={44} r={17} fill="#fff" stroke={ink} strokeWidth={3} />
  </>
));

/** Stands where an order would be, if there was one to show. */
export const MissingOrderIcon = scene((ink) => (
  <>
    <Bold d="M60 60 28 44v34l32 17 32-17V44Z" fill="#fff" stroke={ink} />
    <Bold d="M60 28 28 44l32 16 32-16Z" fill={tints.accent} stroke={ink} />
    <Bold d="M60 60v35" stroke={ink} />
    <Bold d="M38 65v9" stroke={tints.soft} strokeWidth={4} />
  </>
));
