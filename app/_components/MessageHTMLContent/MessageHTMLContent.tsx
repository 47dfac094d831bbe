import { lazy, memo, Suspense } from 'react';

const FilteredContent = lazy(() => import('./FilteredContent'));

/** Draws rich text as the server stores it; nothing shows while the renderer loads. */
export const MessageHTMLContent = memo(function MessageHTMLContent(props: { textContent: string }) {
  return (
    <Suspense>
      <FilteredContent {...props} />
    </Suspense>
  );
});
