import { parseHTML } from 'lib/parseHTML';

/** The text of an HTML fragment. */
export const stripTags = (html: string) => parseHTML(html).textContent;
