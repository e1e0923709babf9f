import { JSDOM } from 'jsdom';

import { webPages } from '@/content/blocks/webPages';
import type { ContentNode } from '@/content/blocks/types';
import { pageScript } from '@/store/components/common/WebView/pageScript';

import type { Call } from '../../store-server/http/types';
import { pageRoutes } from '../../store-server/pages/pages';

const views = Object.entries(webPages).map(([name, block]) => {
  const children: ContentNode[] = block.children;
  const view = children.find(({ componentName }) => componentName?.startsWith('web-view'));
  return [name, view!.props as { uri: string; selector: string[] }] as const;
});

test.each(views)(
  '%s shows a page of the local store, and of it the text alone',
  async (_, view) => {
    const answer = await pageRoutes[`GET ${new URL(view.uri).pathname}`]!({} as Call);
    const page = new JSDOM(answer.body, { runScripts: 'outside-only' }).window;
    page.document.body.append(page.document.querySelector('template')!.content);
    page.eval(pageScript(view));

    const shown = [...page.document.querySelectorAll('body > *, .extra')].filter(
      (element) => page.getComputedStyle(element).display !== 'none',
    );
    expect(shown.map(({ tagName }) => tagName)).toEqual(['MAIN']);
  },
);
