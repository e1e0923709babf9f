import type { Routes } from '../http/types';

import { drawPage } from './drawPage';
import { help } from './texts/help';
import { notices } from './texts/notices';
import { rights } from './texts/rights';
import { terms } from './texts/terms';
import type { Pages } from './types';

const pages: Pages = { ...terms, ...rights, ...help, ...notices };

/** The pages of the web store that the app shows. */
export const pageRoutes: Routes = Object.fromEntries(
  Object.entries(pages).map(([path, page]) => [
    `GET ${path}`,
    () => ({ headers: { 'Content-Type': 'text/html; charset=utf-8' }, body: drawPage(page) }),
  ]),
);
