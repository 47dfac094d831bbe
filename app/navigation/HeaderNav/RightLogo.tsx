import purifier from 'dompurify';
import parse from 'html-react-parser';
import { filterHTML } from 'lib/storedHTML/filterHTML';
import { useMemo } from 'react';

/** Renders logo HTML sent by an iframe. Links are stripped, since it sits inside a link. */
export default function RightLogo({ html }: { html: string }) {
  return useMemo(() => parse(purifier.sanitize(filterHTML(html), { FORBID_TAGS: ['a'] })), [html]);
}
