/** The characters from 160 on, by their names. They are the oldest: some texts leave out the semicolon behind them. */
const latin = (
  'nbsp iexcl cent pound curren yen brvbar sect uml copy ordf laquo not shy reg macr deg plusmn sup2 sup3 acute ' +
  'micro para middot cedil sup1 ordm raquo frac14 frac12 frac34 iquest Agrave Aacute Acirc Atilde Auml Aring AElig ' +
  'Ccedil Egrave Eacute Ecirc Euml Igrave Iacute Icirc Iuml ETH Ntilde Ograve Oacute Ocirc Otilde Ouml times Oslash ' +
  'Ugrave Uacute Ucirc Uuml Yacute THORN szlig agrave aacute acirc atilde auml aring aelig ccedil egrave eacute ' +
  'ecirc euml igrave iacute icirc iuml eth ntilde ograve oacute ocirc otilde ouml divide oslash ugrave uacute ucirc ' +
  'uuml yacute thorn yuml'
).split(' ');

/** Each name with its character. */
const others =
  'OEligŒ oeligœ ScaronŠ scaronš YumlŸ fnofƒ circˆ tilde˜ ndash– mdash— lsquo‘ rsquo’ sbquo‚ ldquo“ rdquo” bdquo„ ' +
  'dagger† Dagger‡ bull• hellip… permil‰ prime′ Prime″ lsaquo‹ rsaquo› oline‾ frasl⁄ euro€ trade™ ' +
  'larr← uarr↑ rarr→ darr↓ harr↔ crarr↵ rArr⇒ lArr⇐ part∂ prod∏ sum∑ minus− lowast∗ radic√ prop∝ infin∞ cap∩ int∫ ' +
  "there4∴ sim∼ asymp≈ ne≠ equiv≡ le≤ ge≥ sdot⋅ loz◊ spades♠ clubs♣ hearts♥ diams♦ check✓ star☆ phone☎ apos' " +
  'AlphaΑ BetaΒ GammaΓ DeltaΔ EpsilonΕ ZetaΖ EtaΗ ThetaΘ IotaΙ KappaΚ LambdaΛ MuΜ NuΝ XiΞ OmicronΟ PiΠ RhoΡ SigmaΣ ' +
  'TauΤ UpsilonΥ PhiΦ ChiΧ PsiΨ OmegaΩ alphaα betaβ gammaγ deltaδ epsilonε zetaζ etaη thetaθ iotaι kappaκ lambdaλ ' +
  'muμ nuν xiξ omicronο piπ rhoρ sigmafς sigmaσ tauτ upsilonυ phiφ chiχ psiψ omegaω';

const oldest = new Map([
  ['amp', '&'],
  ['lt', '<'],
  ['gt', '>'],
  ['quot', '"'],
  ...latin.map((name, index) => [name, String.fromCharCode(160 + index)] as const),
]);

const named = new Map([
  ...oldest,
  ['ensp', '\u2002'],
  ['emsp', '\u2003'],
  ['thinsp', '\u2009'],
  ['zwnj', '\u200C'],
  ['zwj', '\u200D'],
  ...others.split(' ').map((pair) => [pair.slice(0, -1), pair.slice(-1)] as const),
]);

const longest = 6;

/** What the numbers from 128 on mean to whoever typed them in Windows. */
const windows = '€�‚ƒ„…†‡ˆ‰Š‹Œ�Ž��‘’“”•–—˜™š›œ�žŸ';

const reference = /&(?:#x([\da-f]+)|#(\d+)|([a-z][a-z\d]*));?/gi;

/**
 * A text of HTML as people read it. What names no character stays as it was typed. An address may hold what looks like
 * a name without its semicolon, as in "?page=1&copy=2".
 */
export const decodeCharacters = (text: string, isAttribute = false): string =>
  text.replace(reference, (typed: string, hex?: string, decimal?: string, name = '') => {
    if (hex) return characterOf(Number.parseInt(hex, 16));
    if (decimal) return characterOf(Number(decimal));
    const character = typed.endsWith(';') ? named.get(name) : undefined;
    return character ?? (isAttribute ? typed : decodeBeginning(typed));
  });

/** As in "&nbspHola". */
function decodeBeginning(typed: string): string {
  for (let end = 1 + longest; end > 2; end -= 1) {
    const character = oldest.get(typed.slice(1, end));
    if (character) return character + typed.slice(end);
  }
  return typed;
}

function characterOf(code: number): string {
  if (code >= 128 && code < 160) return windows[code - 128]!;
  const isCharacter = code > 0 && code <= 0x10ffff && !(code >= 0xd800 && code < 0xe000);
  return isCharacter ? String.fromCodePoint(code) : '\uFFFD';
}
