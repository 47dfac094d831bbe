import purifier from 'dompurify';
import parse from 'html-react-parser';
import { useMemo } from 'react';

/** Stored rich text as elements, without anything that could run or pass for a part of the app. */
export default function FilteredContent({ textContent }: { textContent: string }) {
  return useMemo(
    () =>
      parse(
        purifier.sanitize(textContent, {
          USE_PROFILES: { html: true },
          FORBID_TAGS: ['style', 'form'],
        }),
      ),
    [textContent],
  );
}
