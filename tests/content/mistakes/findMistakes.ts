/*
 * Gathers the mistakes of the documents in one list, each with its place. The finders share one
 * `report`, which writes the place out and adds to the list. The routes are tried first, because
 * the block finder builds its links from them.
 */
import { parse, validate } from 'graphql';

import { createLinking } from '@/framework/navigation/createLinking';
import { valueAt } from '@/framework/utilities/valueAt';

import { findInBlocks } from './inBlocks';
import { findInHooks } from './inHooks';
import { findInRoutes } from './inRoutes';
import type { Content, Report } from './types';
import { walk } from './walk';

/** Everything in the documents that the app or the platform wouldn't understand, with its place. */
export function findMistakes(content: Content): string[] {
  const mistakes: string[] = [];
  const report: Report = (place, mistake) => {
    // Numbers become indexes and other keys steps: ['blocks', 'home', 0, 'link'] gives 'blocks ›
    // home[0] › link', once the leading separator is cut off.
    const path = place.map((key) => (typeof key === 'number' ? `[${key}]` : ` › ${key}`)).join('');
    mistakes.push(`${path.slice(' › '.length)}: ${mistake}`);
  };
  try {
    createLinking(content.routes).getStateFromPath('/');
  } catch (error: any) {
    // Two screens have one path: no link at all would work.
    return [`routes: ${error.message}`];
  }
  findInRoutes(content, report);
  findInBlocks(content, report);
  findInHooks(content, report);
  findInQueries(content, report);
  findInStyles(content, report);
  return mistakes;
}

function findInQueries({ queries, schema }: Content, report: Report) {
  for (const [name, query] of Object.entries(queries)) {
    for (const { message } of problemsOf(query)) report(['queries', name], message);
  }

  function problemsOf(query: string): readonly { message: string }[] {
    try {
      // `validate` returns its errors but `parse` throws on bad syntax, so that one error is put
      // in a list of its own.
      return validate(schema, parse(query));
    } catch (error: any) {
      return [error];
    }
  }
}

function findInStyles({ styles, theme }: Content, report: Report) {
  walk(styles, (value, keys) => {
    if (typeof value !== 'string' || !/[{}]/.test(value)) return;
    // '{colors.main}' gives the token 'colors.main'. A text with braces elsewhere, such as '1
    // {a}', gives none, and the message then quotes the whole value.
    const [, token = ''] = /^\{(.*)\}$/.exec(value) ?? [];
    if (valueAt(theme, token) === undefined) {
      report(['styles', ...keys], `the theme has no "${token || value}"`);
    }
  });
}
