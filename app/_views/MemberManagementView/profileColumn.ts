import type { GridColDef, GridValidRowModel } from '@mui/x-data-grid';
import { expandRowColumn } from 'app/_components/DataGrid/expandRowColumn';
import { useOpenUserProfileModal } from 'app/_components/Modals/useOpenUserProfileModal';

/** A narrow first column with a button that opens the row's member. */
export const profileColumn = <Row extends GridValidRowModel>(
  userIdOf: (row: Row) => number,
): GridColDef<Row> =>
  expandRowColumn({
    labelId: 'profile',
    useOpenRow() {
      const { openUserProfileModal } = useOpenUserProfileModal();
      return (row) => openUserProfileModal({ userId: userIdOf(row) });
    },
  });
