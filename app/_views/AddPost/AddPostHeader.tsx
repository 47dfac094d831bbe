import { faFeatherPointed } from '@fortawesome/free-solid-svg-icons';
import { useScrollContext } from 'app/_components/ScrollAdjustableTabHeader/ScrollContext';
import { useHistory } from 'app/_helpers/history';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { Translate } from 'app/_translate';
import { draftsUrl } from 'app/navigation/routes';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { PostDraftStatus } from './PostDraftStatus';

/** The composer's title, the draft's save status and a link to the drafts. */
export function AddPostHeader() {
  const { isScrollAtTop } = useScrollContext();
  const { isMobile } = useMobileDesktopMedia();
  const { location, push } = useHistory();
  const showsDrafts = location.pathname + location.search === draftsUrl;
  return (
    <Row>
      <Feather icon={faFeatherPointed} style={isScrollAtTop ? undefined : collapsed} />
      <Heading>
        <Translate id="publish" />
      </Heading>
      <PostDraftStatus />
      {!isMobile && !showsDrafts && (
        <DraftsButton tertiary width="auto" onClick={() => void push(draftsUrl)}>
          <Translate id="view_drafts" />
        </DraftsButton>
      )}
    </Row>
  );
}

const collapsed = { fontSize: '0.001rem', marginRight: 0 };

/** Leaves room for the drawer's close button. */
const Row = styled.div`
  display: flex;
  align-items: center;
  height: 3rem;
  padding: 0 3rem 0 1rem;
`;

const Feather = styled(Glyph)`
  flex: none;
  margin-right: 0.5rem;
  font-size: 1.25rem;
  @media (prefers-reduced-motion: no-preference) {
    transition:
      font-size 0.2s,
      margin 0.2s;
  }
`;

const Heading = styled.h2`
  margin: 0 0.5rem 0 0;
  font-weight: bold;
  font-size: 1.25rem;
`;

const DraftsButton = styled(Button)`
  flex: none;
  height: 2rem;
  margin-left: 0.75rem;
  padding: 0 0.75rem;
`;
