import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { Translate } from 'app/_translate';
import { StickyBanner } from 'lib/components/FullWidthBanner';
import { styled } from 'lib/styling';
import type { ReactNode } from 'react';

/** The column of pickers, fields and the publish button in either tab. */
export function TabBody({ children }: { children: ReactNode }) {
  const { endedDraft, isContested } = usePostContextState();
  return (
    <Column>
      {endedDraft && (
        <StickyBanner>
          <Translate id={endedDraft.deleted ? 'draft_was_deleted' : 'draft_was_published'} />
        </StickyBanner>
      )}
      {isContested && (
        <StickyBanner>
          <Translate id="edited_by_colleague" />
        </StickyBanner>
      )}
      {children}
    </Column>
  );
}

const Column = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.75rem;
  padding: 1rem 1rem 3rem;
`;
