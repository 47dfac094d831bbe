import { StickyBanner } from 'app/_components/DockedBar';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { NEWS } from 'app/_components/Post/PostFormFields/showNews';
import { Translate } from 'app/_translate';
import { styled } from 'lib/styling';
import type { ReactNode } from 'react';
import { OtherVersion } from './Drafts/OtherVersion';
import { useEndingOfDraft } from './Drafts/useEndingOfDraft';

/** The column of pickers, fields and the publish button in either tab. */
export function TabBody({ children }: { children: ReactNode }) {
  const endingId = useEndingOfDraft();
  const { news } = usePostContextState();
  const isNewsAtTop = news && (news.contested.length > 0 || news.taken.includes('place'));
  return (
    <Column {...(isNewsAtTop && NEWS)}>
      {endingId && (
        <StickyBanner>
          <Translate id={endingId} />
        </StickyBanner>
      )}
      <OtherVersion />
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
