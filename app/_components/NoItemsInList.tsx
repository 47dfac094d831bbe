import { faFaceGrinBeamSweat } from '@fortawesome/free-regular-svg-icons';
import { announced } from 'app/_helpers/announce';
import { type PhraseId, Translate } from 'app/_translate';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { readableOn } from 'lib/theme/readableOn';

interface NoItemsInListProps {
  /** Only the matches of a filter were asked for. */
  isFiltered?: boolean;
  labelId?: PhraseId;
}

/** A list's empty state. */
export const NoItemsInList = ({
  isFiltered = false,
  labelId = isFiltered ? 'no_results_found' : 'no_results',
}: NoItemsInListProps) => (
  <Column ref={announced}>
    <Icon icon={faFaceGrinBeamSweat} />
    <Translate id={labelId} />
  </Column>
);

const Column = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  padding: 1rem 0;
  text-align: center;
  color: ${({ theme: { color } }) => readableOn(color.neutral[200], color.primary)};
`;
