import { Refusal } from '../http/Refusal';

/** The hours of a day, such as "08:00" and "20:30". Equal ones mean all day. */
export interface OpeningHours {
  start: string;
  end: string;
}

/** How the express store sells. */
export interface ExpressRules {
  /** The store's hours, the same on every day; without them it doesn't open. */
  hours: OpeningHours | null;
  /** How many units one cart may hold. */
  productsLimit: number;
}

export const usualRules: ExpressRules = {
  hours: { start: '00:00', end: '00:00' },
  productsLimit: 30,
};

const isTime = (text: unknown) => /^([01]\d|2[0-3]):[0-5]\d$/.test(String(text));

/** The rules that were given; what they don't say is as usual. */
export function asExpressRules(said: object): ExpressRules {
  const { hours, productsLimit, ...others }: ExpressRules = { ...usualRules, ...said };
  const isSound =
    (hours === null || (isTime(hours.start) && isTime(hours.end))) &&
    Number.isInteger(productsLimit) &&
    Object.keys(others).length === 0;
  if (isSound) return { hours, productsLimit };
  const shape = '{"hours": {"start": "08:00", "end": "20:30"} or null, "productsLimit": n}';
  throw new Refusal(400, `The express store has ${shape}`);
}
