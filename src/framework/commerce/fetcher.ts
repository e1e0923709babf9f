import type { Fetcher } from './types';

/** The one request function behind every hook template. */
export declare const fetcher: Fetcher;
