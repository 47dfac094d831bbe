import purifier from 'dompurify';
import parse from 'html-react-parser';
import { useMemo } from 'react';

/** Nothing that runs, is pressed or could pass for a part of the app: it is all one link. */
const FORBIDDEN = ['a', 'button', 'form', 'input', 'select', 'style', 'textarea'];

/** The logo that a framed page has sent, as elements. */
export default function RightLogo({ html }: { html: string }) {
  return useMemo(
    () => parse(purifier.sanitize(html, { USE_PROFILES: { html: true }, FORBID_TAGS: FORBIDDEN })),
    [html],
  );
}
