import { notifyOnMessage, titleBar } from '../furniture';
import type { ContentBlock, ContentNode } from '../types';

/** What the screens of a sign-in, a sign-up and a forgotten password are made of. */

interface Step {
  title: string;
  /** Which step it is, of how many. */
  subTitle?: string;
  /** What the customer is to do. */
  text: string;
  importContext: ContentBlock['importContext'];
  children: ContentNode[];
}

/** A screen that scrolls where the keyboard leaves too little room for it. */
export const step = ({ title, subTitle, text, importContext, children }: Step): ContentBlock => ({
  importContext,
  children: [
    titleBar(title, { ...(subTitle && { subTitle }), justifyContentHeader: 'flex-start' }),
    {
      componentName: 'grid',
      props: { container: true, mode: 'scroll-view', form: true, style: 'sign-in-page' },
      children: [
        { componentName: 'rich-text', props: { text, style: 'sign-in-text' } },
        ...children,
      ],
    },
    notifyOnMessage,
  ],
});

/** Leads to another way in. */
export const link = (text: string, href: string): ContentNode => ({
  componentName: 'link',
  props: { href, style: 'sign-in-link' },
  children: [{ componentName: 'rich-text', props: { text, style: 'sign-in-link' } }],
});

/** Asks for an e-mail address, and looks for an account with it. Most steps then have a code mailed there. */
export const askForEmail = (
  componentName: ContentNode['componentName'],
  more?: object,
): ContentNode => ({
  componentName,
  props: {
    context: 'useValidateExistAccount',
    label: 'Correo electrónico',
    placeholderBox: 'nombre@correo.com',
    buttonText: 'Enviar código',
    style: 'sign-in-step',
    ...more,
  },
});

export const codeText = 'Escribe el código que te enviamos. Puede tardar un minuto en llegar.';
