import { escapeHTML } from 'app/_helpers/escapeHTML';
import { lazy } from 'app/_helpers/lazy';
import { styled } from 'lib/styling';
import { ErrorBoundary } from 'lib/ui';
import { Suspense } from 'react';
import { edit } from '../selection';
import type { PopupProps } from './EditorPopup';

const EmojiPicker = lazy(() => import('./EmojiPicker'));

export function EmojiDropdown({ editor, onClose }: PopupProps) {
  const insert = (emoji: string) => {
    edit(editor, () =>
      editor.s.insertHTML(`<span class="fr-deletable">${escapeHTML(emoji)}</span>&nbsp;`),
    );
    onClose();
  };
  return (
    <Box>
      <ErrorBoundary>
        <Suspense>
          <EmojiPicker onPick={insert} />
        </Suspense>
      </ErrorBoundary>
    </Box>
  );
}

/** Has its final size while the picker loads, so that the popup does not move. */
const Box = styled.div`
  width: 19rem;
  height: 19rem;
`;
