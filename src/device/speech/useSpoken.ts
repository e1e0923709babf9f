import type { ReactNode } from 'react';

/**
 * Has an iPhone, which knows no live regions, say a text whenever it comes or changes while its screen is in front.
 * With `startsSilent` it says changes alone.
 */
export function useSpoken(_text: ReactNode, _startsSilent?: boolean): void {}
