import type { ReactNode } from 'react';

/**
 * Has an iPhone's screen reader say a text whenever it appears or changes while its screen is in front, because iPhones
 * have no live regions. With `startsSilent` only changes are said.
 */
export function useSpoken(_text: ReactNode, _startsSilent?: boolean): void {}
