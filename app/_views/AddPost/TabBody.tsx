import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { Translate } from 'app/_translate';
import { FullWidthBanner } from 'lib/components/FullWidthBanner';
import { styled } from 'lib/styling';
import type { ReactNode } from 'react';

/** The column of pickers, fields and the publish button in either tab. */
export function TabBody({ children }: { children: ReactNode }) {
  const { endedDraft } = usePostContextState();
  return (
    <Column>
      {endedDraft && (
        <Notice>
          <Translate id={endedDraft.deleted ? 'draft_was_deleted' : 'draft_was_published'} />
        </Notice>
      )}
      {children}
    </Column>
  );
}

/** Stays in sight of a publish button at the end of a long text. */
const Notice = styled(FullWidthBanner)`
  position: sticky;
  top: 0.5rem;
  z-index: 2;
`;

const Column = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.75rem;
  padding: 1rem 1rem 3rem;
`;
