import { faEye } from '@fortawesome/free-solid-svg-icons';
import type { GridColDef, GridValidRowModel } from '@mui/x-data-grid';
import { visuallyHidden } from 'app/_components/visuallyHidden';
import { type PhraseId, Translate, useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';

interface ExpandRowOptions<Row> {
  /** Names the button, and the column for screen readers. */
  labelId: PhraseId;
  /** A hook that returns what the button does. */
  useOpenRow: () => (row: Row) => void;
}

/** A narrow first column with a button that opens the row. */
export const expandRowColumn = <Row extends GridValidRowModel>(
  options: ExpandRowOptions<Row>,
): GridColDef<Row> => ({
  field: 'expandRow',
  headerName: ' ',
  width: 60,
  sortable: false,
  disableColumnMenu: true,
  display: 'flex',
  renderHeader: () => (
    <HiddenText>
      <Translate id={options.labelId} />
    </HiddenText>
  ),
  renderCell: ({ row, tabIndex }) => <ExpandRowButton row={row} tabIndex={tabIndex} {...options} />,
});

interface ExpandRowButtonProps<Row> extends ExpandRowOptions<Row> {
  row: Row;
  /** The cell's, so that the arrow keys reach the button. */
  tabIndex: 0 | -1;
}

function ExpandRowButton<Row>({ row, tabIndex, labelId, useOpenRow }: ExpandRowButtonProps<Row>) {
  const label = useTranslate({ id: labelId });
  const openRow = useOpenRow();
  return (
    <Button
      tertiary
      width="auto"
      rightIcon={faEye}
      title={label}
      tabIndex={tabIndex}
      onClick={() => openRow(row)}
    />
  );
}

const HiddenText = styled.span`
  ${visuallyHidden}
`;
