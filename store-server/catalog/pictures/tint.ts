/**
 * Recolours a drawing held as text by rewriting its hex colours. The drawing's colours go through
 * toHsl into mainColour, which settles the reference that the replacement in tint measures each of
 * them against; toHex writes the shifted ones back. Hues are degrees from 0 up to 360, saturation
 * and lightness run from 0 to 1.
 */
type Hsl = [hue: number, saturation: number, lightness: number];

const hexColour = /#(?:[0-9a-f]{6}|[0-9a-f]{3})\b/gi;

/** Draws a drawing in another colour. Only its main colour changes: leaves and metal stay. */
export function tint(drawing: string, colour: string): string {
  const [hue, saturation, lightness] = mainColour((drawing.match(hexColour) ?? []).map(toHsl));
  const [newHue, newSaturation, newLightness] = toHsl(colour);

  const tinted = drawing.replace(hexColour, (original) => {
    const [h, s, l] = toHsl(original);
    // The shorter way round the wheel, from -180 up to 180: hue 350 against a main hue of 10 gives
    // -20, not 340.
    const distance = ((h - hue + 540) % 360) - 180;
    if (s < 0.12 || Math.abs(distance) > 100) return original;
    return toHex([
      (newHue + distance / 3 + 360) % 360,
      Math.min(1, (s * newSaturation) / saturation),
      newLightness < lightness
        ? (l * newLightness) / lightness
        : 1 - ((1 - l) * (1 - newLightness)) / (1 - lightness),
    ]);
  });
  // Gradients get ids of their own: the same drawing may stand beside this one in another colour.
  return tinted.replace(/(?: id="|url\(#|href="#)/g, `$&tint-${colour.slice(1)}-`);
}

/** The average of the part of the colour wheel that shows most. */
function mainColour(colours: Hsl[]): Hsl {
  const parts: Hsl[][] = Array.from({ length: 12 }, () => []);
  for (const colour of colours) parts[Math.floor(colour[0] / 30)]!.push(colour);
  const strength = (part: Hsl[]) =>
    part.reduce((sum, [, s, l]) => sum + s * (1 - Math.abs(2 * l - 1)), 0);
  const main = parts.reduce((one, other) => (strength(other) > strength(one) ? other : one));
  // A plain mean of hues works because one part spans 30 degrees and never crosses from 360 back
  // to 0.
  const average = (index: 0 | 1 | 2) =>
    main.reduce((sum, colour) => sum + colour[index], 0) / main.length;
  return [average(0), average(1), average(2)];
}

function toHsl(hex: string): Hsl {
  const digits = hex.length === 4 ? hex.replace(/\w/g, '$&$&') : hex;
  const [r = 0, g = 0, b = 0] = [1, 3, 5].map((at) => parseInt(digits.slice(at, at + 2), 16) / 255);
  const max = Math.max(r, g, b);
  const range = max - Math.min(r, g, b);
  const lightness = max - range / 2;
  // Greys leave here, since black and white would make the divisor of the saturation below zero.
  if (!range) return [0, 0, lightness];

  const sixth =
    max === r ? ((g - b) / range + 6) % 6 : max === g ? (b - r) / range + 2 : (r - g) / range + 4;
  return [sixth * 60, range / (1 - Math.abs(2 * lightness - 1)), lightness];
}

function toHex([hue, saturation, lightness]: Hsl): string {
  const reach = saturation * Math.min(lightness, 1 - lightness);
  const channel = (offset: number) => {
    const at = (offset + hue / 30) % 12;
    const value = lightness - reach * Math.max(-1, Math.min(at - 3, 9 - at, 1));
    return Math.round(value * 255)
      .toString(16)
      .padStart(2, '0');
  };
  return `#${channel(0)}${channel(8)}${channel(4)}`;
}
