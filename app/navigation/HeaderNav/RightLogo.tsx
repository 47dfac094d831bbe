import purifier from 'dompurify';
import parse from 'html-react-parser';
import { filterHTML } from 'lib/storedHTML/filterHTML';
import { useMemo } from 'react';

/** The logo that a framed page has sent, as elements. It's all one link, so no other may be in it. */
export default function RightLogo({ html }: { html: string }) {
  return useMemo(() => parse(purifier.sanitize(filterHTML(html), { FORBID_TAGS: ['a'] })), [html]);
}
