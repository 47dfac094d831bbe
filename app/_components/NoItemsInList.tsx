import { faFaceGrinBeamSweat } from '@fortawesome/free-regular-svg-icons';
import { type PhraseId, Translate } from 'app/_translate';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { readableOn } from 'lib/theme/readableOn';

/** A list's empty state. */
export const NoItemsInList = ({ labelId = 'no_results' }: { labelId?: PhraseId }) => (
  <Column>
    <Icon icon={faFaceGrinBeamSweat} />
    <Translate id={labelId} />
  </Column>
);

const Column = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  color: ${({ theme: { color } }) => readableOn(color.neutral[200], color.primary)};
`;
