/** How many kilograms one buys at a time of what is weighed. */
export const weights: Record<string, number> = {
  libra: 0.5,
  'media libra': 0.25,
  Libra: 0.5,
  Kilogramo: 1,
};

const units: Record<string, [unit: string, amount: number]> = {
  g: ['Gramo', 1],
  kg: ['Gramo', 1000],
  ml: ['Mililitro', 1],
  L: ['Mililitro', 1000],
  m: ['Metro', 1],
};

/** What a size holds, in the unit in which prices are compared: "6 latas de 330 ml" is 1980 ml. */
export function measure(size: string): { unit: string; amount: number } | undefined {
  const weight = weights[size];
  if (weight) return { unit: 'Gramo', amount: weight * 1000 };

  const [, packs = '1', amount, name = ''] = /^(?:(\d+) \S+ de )?([\d,]+) (\S+)$/.exec(size) ?? [];
  if (!amount) return undefined;
  const [unit, factor] = units[name] ?? ['Unidad', 1];
  return { unit, amount: +packs * +amount.replace(',', '.') * factor };
}

/** Whether a good is too small for a barcode of full length. */
export function isTiny(size: string): boolean {
  const content = measure(size);
  return !!content && content.unit !== 'Unidad' && content.amount < 15;
}
