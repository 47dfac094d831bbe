/*
 * Shows what lies above the oldest message: a button while there is more to fetch, a spinner
 * during a fetch, or a note that everything is shown.
 */
import { useTranslation } from 'app/_translate/TranslationContext';
import { Spinner } from 'lib/components/Spinner';
import { styled, T6 } from 'lib/styling';
import { Button } from 'lib/ui';

interface ListStartProps {
  initialLoad: boolean;
  hasMore: boolean;
  loadingFetchMore: boolean;
  onFetchMore: () => void;
}

/** The row above the oldest message. Its height never changes, so that nothing below it moves. */
export function ListStart({ initialLoad, hasMore, loadingFetchMore, onFetchMore }: ListStartProps) {
  const { translate } = useTranslation();
  // A chat that came complete with its first load needs no row. Once `initialLoad` is false, the
  // same `hasMore` of false brings up the note instead.
  if (initialLoad && !hasMore) return null;
  return (
    <Row>
      {loadingFetchMore && <Spinner size={40} isRelative noPadding />}
      {hasMore && (
        <FetchButton width="auto" text={translate('chat_fetch_more')} onClick={onFetchMore} />
      )}
      {!hasMore && !loadingFetchMore && <T6>{translate('chat_all_shown')}</T6>}
    </Row>
  );
}

/**
 * The fixed height holds the button, the spinner or the text alike, so switching between them
 * doesn't push the messages down.
 */
const Row = styled.div`
  display: flex;
  align-items: center;
  justify-content: center;
  height: 2.75rem;
  margin: 0.5rem 0;
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const FetchButton = styled(Button)`
  padding: 0 1rem;
`;
