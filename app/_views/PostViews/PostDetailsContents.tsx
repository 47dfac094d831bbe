import { faGem } from '@fortawesome/free-regular-svg-icons';
import { usePostContextState } from 'app/_components/Post';
import { decodeHTML } from 'app/_helpers/decodeHTML';
import { scrollIntoView } from 'app/_helpers/scrollIntoView';
import { Translate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { styled, T6 } from 'lib/styling';
import { wordsIn } from 'lib/theme/readableOn';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { MaxWidthContainer } from './MaxWidthContainer';
import { PostBody } from './PostBody';
import { PostFooter } from './PostFooter';
import { PostHeader } from './PostHeader';
import { PostLabel } from './PostLabel';

const SCROLL = { duration: 250, align: 'top', offset: 20 } as const;

/** A post on its card. */
export function PostDetailsContents({ showFooter }: { showFooter: boolean }) {
  const { saved, shouldScrollUp } = usePostContextState();
  const card = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    // The last post may have been scrolled; this one starts at its top, in its first frame.
    if (card.current) scrollIntoView(card.current, { ...SCROLL, duration: 0 });
  }, []);
  useEffect(() => {
    if (shouldScrollUp && card.current) scrollIntoView(card.current, SCROLL);
  }, [shouldScrollUp]);

  return (
    <>
      {saved && <title>{decodeHTML(saved.content?.title ?? '')}</title>}
      {saved?.archived && (
        <Archived>
          <Translate id="archived_post_message" />
        </Archived>
      )}
      <Card ref={card}>
        <PostLabel />
        <Contents>
          <PostHeader />
          <PostBody />
          {saved && <PostFooter />}
        </Contents>
      </Card>
      {showFooter && (
        <End>
          <Glyph icon={faGem} />
          <T6>
            <Translate id="you_reached_the_end" />
          </T6>
        </End>
      )}
    </>
  );
}

const Archived = styled(T6.withComponent('p'))`
  margin: 0 0 0.5rem;
  padding: 0.5rem 1rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[100]};
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const Card = styled.article`
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const Contents = styled(MaxWidthContainer)`
  box-sizing: border-box;
  padding: 0 0.75rem 0.75rem;
`;

const End = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  gap: 0.5rem;
  margin-top: 3rem;
  color: ${({ theme }) => theme.color.neutral[600]};

  svg {
    color: ${wordsIn('primary')};
    font-size: 1.5rem;
  }
`;
