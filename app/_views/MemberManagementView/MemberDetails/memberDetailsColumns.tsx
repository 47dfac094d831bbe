import type { GridColumn } from 'app/_components/DataGrid/DataGrid';
import { Translate } from 'app/_translate';
import { useValueText } from 'app/_translate/useValueText';
import type { AppMemberDetailsRow } from 'app/vantor/hooks/user/query/useAppMemberDetails';
import { styled } from 'lib/styling';
import { ICON_CONTRAST } from 'lib/theme/contrast';
import { readableOn } from 'lib/theme/readableOn';
import { profileColumn } from '../profileColumn';

const value = { flex: 1, minWidth: 150 };
const date = {
  ...value,
  renderCell: ({ value }: { value?: string | null }) => value || <Translate id="not_available" />,
};
const answer = {
  ...value,
  renderCell: ({ value }: { value?: string }) => value && <Answer value={value} />,
};
const channels = {
  ...value,
  renderCell: ({ value }: { value?: string }) => <IconCell value={value} />,
};

export const memberDetailsColumns: GridColumn<AppMemberDetailsRow>[] = [
  profileColumn(({ id }) => id),
  { field: 'name', headerId: 'record_name', ...value },
  { field: 'email', headerId: 'email_heading', ...value },
  { field: 'firstLoginTimestamp', headerId: 'first_login', ...date },
  { field: 'lastActivityTimestamp', headerId: 'last_activity', ...date },
  { field: 'canGetEmail', headerId: 'can_get_email', ...channels },
  { field: 'canGetPush', headerId: 'can_get_push', ...channels },
  { field: 'hasMobile', headerId: 'has_mobile', ...answer },
  { field: 'pushOff', headerId: 'push_off', ...answer },
];

const Answer = ({ value }: { value: string }) => useValueText()(value);

/** How a member can be reached, with a dot in that answer's colour. */
function IconCell({ value }: { value?: string }) {
  if (!value) return null;
  return (
    <>
      <Dot value={value} aria-hidden />
      <Answer value={value} />
    </>
  );
}

const Dot = styled('span', { shouldForwardProp: (name) => name !== 'value' })<{ value: string }>`
  display: inline-block;
  width: 0.625rem;
  height: 0.625rem;
  margin-right: 0.5rem;
  border-radius: 50%;
  background: ${({ theme: { color }, value }) => {
    if (value === 'Both') return 'var(--accent)';
    if (value === 'Push' || value === 'Email')
      return color.secondary
        ? readableOn(color.white, color.secondary, ICON_CONTRAST)
        : color.neutral[400];
    return 'currentColor';
  }};
`;
