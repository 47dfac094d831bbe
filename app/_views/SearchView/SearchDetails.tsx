/*
 * Picks what the details pane shows from the URL, and tells the split pane when to bring details
 * forward or put them back. A valid post comes before a member, and the blurb is what remains. The
 * hooks stand above the early returns, so they run whichever of the three is shown.
 */
import { OpenPost } from 'app/_views/PostViews/OpenPost';
import { usePostRouting } from 'app/_views/PostViews/usePostRouting';
import { LazyProfilePane } from 'app/_views/ProfileView/LazyProfilePane';
import { useRoomMemberRouting } from 'app/_views/RoomViews/useRoomMemberRouting';
import { useSplitPaneActions } from 'app/navigation/SplitPane/SplitPaneContext';
import { SearchBlurb } from 'app/plugins/SearchBlurb/SearchBlurb';
import { styled } from 'lib/styling';
import { useEffect, useLayoutEffect } from 'react';

/** The post or member in the URL, or else the organisation's text about searching. */
export function SearchDetails() {
  const { isValidPostId } = usePostRouting();
  const { isValidMemberId, userId } = useRoomMemberRouting();
  const { setShowDetails, showDetailsOfUrl } = useSplitPaneActions();
  const isResultOpen = isValidPostId || isValidMemberId;
  // On a phone, a hashtag leads here from a details pane; show its results, not the blurb.
  useLayoutEffect(() => {
    // A layout effect runs before the browser paints, so the blurb doesn't flash up first.
    if (!isResultOpen) setShowDetails(false);
  }, [isResultOpen, setShowDetails]);
  useEffect(() => {
    if (isValidMemberId) showDetailsOfUrl();
  }, [isValidMemberId, showDetailsOfUrl]);

  if (isValidPostId) return <OpenPost />;
  // The profile needs the ID itself, so this tests `userId` and not the validity flag.
  if (userId) return <LazyProfilePane userId={userId} />;
  return (
    <Centered>
      <Card>
        <SearchBlurb />
      </Card>
    </Centered>
  );
}

const Centered = styled.div`
  display: flex;
  box-sizing: border-box;
  min-height: 100%;
  padding: 1rem;
`;

/**
 * In a pane narrower than 20rem, `min()` lets the card shrink to the pane's width instead of
 * overflowing it. If the blurb renders nothing, `:empty` hides what would be a blank padded box.
 */
const Card = styled.div`
  box-sizing: border-box;
  min-width: min(20rem, 100%);
  max-width: min(50rem, 100%);
  margin: auto;
  padding: 2rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  color: ${({ theme }) => theme.color.neutral[600]};
  &:empty {
    display: none;
  }
`;
