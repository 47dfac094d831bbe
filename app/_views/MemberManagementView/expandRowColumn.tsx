import { faEye } from '@fortawesome/free-solid-svg-icons';
import type { GridColDef, GridValidRowModel } from '@mui/x-data-grid';
import { useOpenUserProfileModal } from 'app/_components/Modals/useOpenUserProfileModal';
import { visuallyHidden } from 'app/_components/visuallyHidden';
import { Translate, useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';

/** A narrow first column with a button that opens the row's member. */
export const expandRowColumn = <Row extends GridValidRowModel>(
  userIdOf: (row: Row) => number,
): GridColDef<Row> => ({
  field: 'expandRow',
  headerName: ' ',
  width: 60,
  sortable: false,
  display: 'flex',
  renderHeader: () => (
    <HiddenText>
      <Translate id="profile" />
    </HiddenText>
  ),
  renderCell: ({ row, tabIndex }) => <ExpandRowButton userId={userIdOf(row)} tabIndex={tabIndex} />,
});

interface ExpandRowButtonProps {
  userId: number;
  /** The cell's, so that the arrow keys reach the button. */
  tabIndex: 0 | -1;
}

function ExpandRowButton({ userId, tabIndex }: ExpandRowButtonProps) {
  const label = useTranslate({ id: 'profile' });
  const { openUserProfileModal } = useOpenUserProfileModal();
  return (
    <Button
      tertiary
      width="auto"
      rightIcon={faEye}
      title={label}
      aria-label={label}
      tabIndex={tabIndex}
      onClick={() => openUserProfileModal({ userId })}
    />
  );
}

const HiddenText = styled.span`
  ${visuallyHidden}
`;
