import type { ChatMessage } from './types';

type Lists = Required<
  Pick<ChatMessage, 'productIds' | 'califications' | 'productSpecificationList'>
>;

/** The service's text when an answer takes too long. The answer still follows. */
const timedOut = 'Endpoint request timed out';
export const stillWorking =
  '¡Seguimos trabajando en tu solicitud! 🚀 Un momento por favor, estamos preparando todo para ti. 🛠\uFE0F';

/** Takes out the ids that the assistant writes among her words, as in "productList:12,34". */
export function readBotText(written: string): Lists & { text: string } {
  let rest = written;
  const take = (marker: RegExp): string[] => {
    const runs = [...rest.matchAll(marker)].map(([, run = '']) => run);
    rest = rest.replace(marker, '');
    return runs.flatMap((run) => run.split(','));
  };
  const takeFirst = (marker: RegExp): string[] => {
    const run = marker.exec(rest)?.[1];
    rest = rest.replace(marker, '');
    return run?.split(',') ?? [];
  };
  const lists = {
    productIds: take(/productList:([\d,]+)/g),
    califications: takeFirst(/calification:([\d,]+)/),
    productSpecificationList: takeFirst(/productSpecification:([\d,]+)/),
  };
  const text = rest.trim();
  return { text: text === timedOut ? stillWorking : text, ...lists };
}
