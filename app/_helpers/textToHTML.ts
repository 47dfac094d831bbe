import { escapeHTML } from './escapeHTML';

/** Plain text as HTML that keeps its line breaks and indentation. */
export const textToHTML = (text: string) =>
  escapeHTML(text)
    .replace(/^ | (?= )/gm, '&nbsp;')
    .replace(/\r?\n/g, '<br>');
