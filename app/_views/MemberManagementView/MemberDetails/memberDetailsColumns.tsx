import type { GridColDef } from '@mui/x-data-grid';
import type { AppMemberDetailsRow } from 'app/vantor/hooks/user/query/useAppMemberDetails';
import { styled } from 'lib/styling';
import { profileColumn } from '../profileColumn';

const value = { flex: 1, minWidth: 150 };
const date = { ...value, valueFormatter: (text: string | null) => text || 'N/A' };
const channels = {
  ...value,
  renderCell: ({ value }: { value?: string }) => <IconCell value={value} />,
};

export const memberDetailsColumns: GridColDef<AppMemberDetailsRow>[] = [
  profileColumn(({ id }) => id),
  { field: 'name', headerName: 'Name', ...value },
  { field: 'email', headerName: 'Email', ...value },
  { field: 'firstLoginTimestamp', headerName: 'First Login', ...date },
  { field: 'lastActivityTimestamp', headerName: 'Last Activity', ...date },
  { field: 'canGetEmail', headerName: 'Can Get Email', ...channels },
  { field: 'canGetPush', headerName: 'Can Get Push', ...channels },
  { field: 'hasMobile', headerName: 'Has Mobile/Tablet', ...value },
  { field: 'pushOff', headerName: 'Push off?', ...value },
];

/** How a member can be reached, with a dot in that answer's colour. */
function IconCell({ value }: { value?: string }) {
  if (!value) return null;
  return (
    <>
      <Dot value={value} aria-hidden />
      {value}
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
    if (value === 'Both') return color.primary;
    if (value === 'Push' || value === 'Email') return color.secondary || color.neutral[400];
    return 'currentColor';
  }};
`;
