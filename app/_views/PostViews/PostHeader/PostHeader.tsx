import { faTimes } from '@fortawesome/free-solid-svg-icons';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostMode } from 'app/_components/Post/PostContext/types';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { useRestoreFocus } from 'app/_helpers/hooks/useRestoreFocus';
import { Translate } from 'app/_translate';
import { useHandleReindex } from 'app/_views/useHandleReindex';
import { Skeleton } from 'lib/components/Loaders';
import { decodeHTML } from 'lib/decodeHTML';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { type MouseEvent, useState } from 'react';
import { useObservedSize } from '../useObservedSize';
import { Author } from './Author';
import { HeaderActions } from './HeaderActions';
import { PostTitle } from './PostTitle';
import { PrivatePostRecipients } from './PrivatePostRecipients';
import { RegularPostRoomFolderView } from './RegularPostRoomFolderView';

/** Below this header width, in rem, the buttons show icons only. */
const BREAKPOINT_WIDTH = 25;

/** Members may have set a larger text size in their browser. */
const inRem = (pixels: number) =>
  pixels / Number.parseFloat(getComputedStyle(document.documentElement).fontSize);

/** A post's header: author, action buttons, title, and room or recipients. */
export function PostHeader() {
  const { mode, saved, hideRoomInfo } = usePostContextState();
  const [withText, setWithText] = useState(!useMobileDesktopMedia().isMobile);
  const size = useObservedSize(({ width }) => setWithText(inRem(width) >= BREAKPOINT_WIDTH));
  const buttons = useRestoreFocus(mode);

  const { handleReindex, reindexTitle } = useHandleReindex();
  const reindex = (event: MouseEvent) => {
    if (!saved) return;
    const title = reindexTitle('post', decodeHTML(saved.content?.title ?? ''));
    handleReindex({ event, title, type: 'post', id: saved.id });
  };

  return (
    <Header ref={size}>
      <TopRow>
        {!hideRoomInfo && <Author post={saved} />}
        <Buttons ref={buttons}>
          {mode === PostMode.view ? <HeaderActions withText={withText} /> : <LeaveEditButton />}
        </Buttons>
      </TopRow>
      <Bottom onContextMenu={reindex}>
        {saved ? <PostTitle /> : <Skeleton width="70%" height="1.5rem" />}
        {saved?.isPrivate ? (
          <PrivatePostRecipients />
        ) : (
          !hideRoomInfo && <RegularPostRoomFolderView showPost={saved !== null} saved={saved} />
        )}
      </Bottom>
    </Header>
  );
}

/** Leaves edit mode, discarding unsaved changes. */
function LeaveEditButton() {
  const { isPostEdited, setMode } = usePostContextState();
  return (
    <Button
      secondary
      rightIcon={faTimes}
      text={<Translate id={isPostEdited ? 'discard_changes' : 'view_post'} />}
      onClick={() => setMode(PostMode.view)}
    />
  );
}

const Header = styled.header`
  display: flex;
  flex-direction: column;
  gap: 1rem;
  margin-bottom: 1rem;
  padding: 1rem 0;
  border-bottom: 1px solid ${({ theme }) => theme.color.neutral[200]};
`;

const TopRow = styled.div`
  display: flex;
  align-items: flex-start;
  gap: 0.75rem;
  min-height: 2.5rem;
`;

const Buttons = styled.div`
  display: flex;
  gap: 0.5rem;
  margin-left: auto;
`;

const Bottom = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.375rem;
`;
