import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { Translate } from 'app/_translate';
import { StickyBanner } from 'lib/components/FullWidthBanner';
import { styled } from 'lib/styling';
import type { ReactNode } from 'react';
import { useEndingOfDraft } from './Drafts/useEndingOfDraft';

/** The column of pickers, fields and the publish button in either tab. */
export function TabBody({ children }: { children: ReactNode }) {
  const { isContested } = usePostContextState();
  const endingId = useEndingOfDraft();
  return (
    <Column>
      {endingId && (
        <StickyBanner>
          <Translate id={endingId} />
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
