import type { HttpRequest } from './types';

export type { HttpAnswer, HttpInit, HttpRequest } from './types';

export declare const httpRequest: HttpRequest;
