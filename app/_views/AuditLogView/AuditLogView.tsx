import { DataGrid, type GridColumn } from 'app/_components/DataGrid/DataGrid';
import { expandRowColumn } from 'app/_components/DataGrid/expandRowColumn';
import { LoadFailure } from 'app/_components/LoadFailure';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { ResultCount } from 'app/_components/ResultCount';
import { ScreenHeading } from 'app/_components/ScreenHeading';
import { dayjs } from 'app/_helpers/dayjs';
import { formatDate } from 'app/_helpers/localDate';
import { useTranslate } from 'app/_translate';
import {
  type AuditFilters,
  type AuditLogEntry,
  useGetAuditLog,
} from 'app/vantor/hooks/auditLog/query/useGetAuditLog';
import { styled } from 'lib/styling';
import { useState } from 'react';
import { SettingsPanel } from './SettingsPanel';

const DEFAULT_PAGE_SIZE = 25;

/** The page shown, and the cursors of all pages up to it. The first page has none. */
interface Position {
  page: number;
  cursors: (number | undefined)[];
}

const start: Position = { page: 0, cursors: [undefined] };

/** What administrators did, page by page. */
export default function AuditLogView() {
  const title = useTranslate({ id: 'audit_log' });
  const [filters, setFilters] = useState<AuditFilters>({});
  const [take, setTake] = useState(DEFAULT_PAGE_SIZE);
  const [{ page, cursors }, setPosition] = useState(start);
  const { loading, error, data, refetch } = useGetAuditLog({
    cursor: cursors[page],
    take,
    ...filters,
  });
  const rows = data.auditLogEntries;
  const [searches, setSearches] = useState({ sent: 0, answered: 0 });
  if (searches.answered !== searches.sent && !loading && !error)
    setSearches({ sent: searches.sent, answered: searches.sent });

  const openPage = (next: number) => {
    const last = rows.at(-1)?.id;
    if (next <= page) setPosition({ page: next, cursors });
    // The next page starts after the last row of this one, so that has to be there.
    else if (last && !loading)
      setPosition({ page: page + 1, cursors: [...cursors.slice(0, page + 1), last] });
  };

  return (
    <Scroller>
      <Heading text={title} />
      <SettingsPanel
        filters={filters}
        onApply={(applied) => {
          setFilters(applied);
          setSearches({ ...searches, sent: searches.sent + 1 });
          setPosition(start);
        }}
        pageSize={take}
        setPageSize={(size) => {
          setTake(size);
          // The present page would start elsewhere than its number says.
          setPosition(start);
        }}
      />
      {searches.answered > 0 && (
        <ResultCount key={searches.answered} count={data.totalEntryCount} hasMore={false} />
      )}
      {error ? (
        <LoadFailure error={error} onRetry={refetch} />
      ) : (
        <DataGrid
          aria-label={title}
          autoHeight
          pagination
          paginationMode="server"
          disableRowSelectionOnClick
          disableColumnFilter
          rows={rows}
          columns={columns}
          loading={loading}
          rowCount={data.totalEntryCount}
          pageSizeOptions={[take]}
          paginationModel={{ page, pageSize: take }}
          onPaginationModelChange={(model) => openPage(model.page)}
        />
      )}
    </Scroller>
  );
}

const MS = 1000;

const columns: GridColumn<AuditLogEntry>[] = [
  expandRowColumn({
    labelId: 'show_details',
    useOpenRow() {
      const { openModal } = useModal();
      return (rowData) => openModal(ModalType.expandGridRow, {}, { rowData });
    },
  }),
  { field: 'userId', headerId: 'audit_user_id', flex: 1, minWidth: 120 },
  { field: 'action', headerId: 'action', flex: 1, minWidth: 150 },
  { field: 'object', headerId: 'option', flex: 1, minWidth: 120 },
  {
    field: 'logData',
    headerId: 'audit_log_data',
    flex: 2,
    minWidth: 250,
    valueGetter: (value) => JSON.stringify(value),
  },
  {
    field: 'timestamp',
    headerId: 'audit_timestamp',
    type: 'dateTime',
    flex: 1,
    minWidth: 200,
    valueGetter: (value: unknown) => (typeof value === 'number' ? new Date(value * MS) : null),
    valueFormatter: (date?: Date | null) =>
      date ? formatDate(dayjs(date), 'M/D/YYYY, h:mm:ss A') : '',
  },
];

const Scroller = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  align-content: start;
  gap: 1rem;
  box-sizing: border-box;
  height: 100%;
  padding: 1rem 0.5rem;
  overflow-y: auto;
`;

const Heading = styled(ScreenHeading)`
  justify-content: center;
`;
