import { Translate } from 'app/_translate';
import { styled, T7 } from 'lib/styling';

/** Labels the cover's preview. The parent must be positioned. */
export const CoverIndicator = ({ isCover }: { isCover?: boolean }) =>
  isCover ? (
    <Badge>
      <Translate id="attachment_cover" />
    </Badge>
  ) : null;

/** It lies on a picture, so its colours are the same in dark mode. */
const Badge = styled(T7)`
  position: absolute;
  right: 0.5rem;
  bottom: 0.5rem;
  padding: 0.25rem 0.5rem;
  border-radius: 0.375rem;
  background: rgb(0 0 0 / 70%);
  color: white;
  pointer-events: none;
`;
