import { Translate } from 'app/_translate';
import { styled, T7 } from 'lib/styling';
import { errorTextColor } from 'lib/theme/readableOn';

/** Fallback for a field type that this client doesn't support. */
export const DefaultFieldTypePlaceholder = ({ type }: { type: string }) => (
  <Notice>
    <Translate id="field_type_unknown" extraProps={{ type }} />
  </Notice>
);

const Notice = styled(T7)`
  color: ${errorTextColor};
`;
