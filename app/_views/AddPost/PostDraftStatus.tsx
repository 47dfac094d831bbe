import { keyframes } from '@emotion/react';
import { faCheckCircle, faExclamationCircle, faSpinner } from '@fortawesome/free-solid-svg-icons';
import { DraftIndicator, DraftNotSaved } from 'app/_components/DraftIndicator';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { announce } from 'app/_helpers/announce';
import { Translate, useTranslate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { useEffect, useRef } from 'react';

/** Whether the draft is being saved, has unsaved changes, is saved, or failed to save. */
export function PostDraftStatus() {
  const { saved, savingDraft, hasSaved, isPostEdited, errorSaving } = usePostContextState();
  const isSaved = hasSaved && !savingDraft && !errorSaving && saved !== null && !isPostEdited;
  useSavedAnnouncement(isSaved ? saved.id : undefined, Boolean(errorSaving));

  function status() {
    if (savingDraft) {
      return (
        <DraftIndicator>
          <Glyph icon={faSpinner} spin />
          <Translate id="saving_draft" />
        </DraftIndicator>
      );
    }
    if (errorSaving) return <DraftNotSaved />;
    if (saved && isPostEdited) {
      return (
        <DraftIndicator>
          <PrimaryIcon icon={faExclamationCircle} />
          <Translate id="unsaved_draft" />
        </DraftIndicator>
      );
    }
    return isSaved && <DraftSavedLabel />;
  }
  return <Box>{status()}</Box>;
}

/** Says once for each draft that it is saved, and again after a save that failed. */
function useSavedAnnouncement(savedId: number | undefined, hasFailed: boolean) {
  const text = useTranslate({ id: 'draft_saved' });
  const toldOf = useRef<number>(undefined);
  useEffect(() => {
    if (hasFailed) toldOf.current = undefined;
    if (savedId === undefined || savedId === toldOf.current) return;
    toldOf.current = savedId;
    announce(text);
  }, [savedId, hasFailed, text]);
}

const DraftSavedLabel = () => (
  <Fading>
    <PrimaryIcon icon={faCheckCircle} />
    <Translate id="draft_saved" />
  </Fading>
);

const Box = styled.div`
  display: flex;
  flex: 1;
  justify-content: flex-end;
  min-width: 0;
`;

const fadeOut = keyframes`to { opacity: 0; visibility: hidden; }`;

const Fading = styled(DraftIndicator)`
  animation: ${fadeOut} 5s ease-in forwards;

  @media (prefers-reduced-motion: reduce) {
    animation-timing-function: step-end;
  }
`;

const PrimaryIcon = styled(Glyph)`
  color: var(--accent);
`;
