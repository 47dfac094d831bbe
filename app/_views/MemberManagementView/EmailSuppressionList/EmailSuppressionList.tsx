import { faInfoCircle } from '@fortawesome/free-solid-svg-icons';
import { DataGrid, type GridColumn } from 'app/_components/DataGrid/DataGrid';
import { LoadFailure } from 'app/_components/LoadFailure';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { Refusal } from 'app/_components/Refusal';
import { Translate, useTranslate } from 'app/_translate';
import { openExternalLink } from 'app/native/openExternalLink';
import { isAccessRefused } from 'app/vantor/hooks/shared/isServerRejection';
import { useDeleteSuppressionEmailList } from 'app/vantor/hooks/suppression/mutation/useDeleteSuppressionEmailList';
import {
  type SuppressionEntry,
  useGetSuppressionEmailList,
} from 'app/vantor/hooks/suppression/query/useGetSuppressionEmailList';
import { Glyph } from 'lib/components/Glyph';
import { Spinner } from 'lib/components/Spinner';
import { CONFIG } from 'lib/config';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { useMemo, useState } from 'react';
import { profileColumn } from '../profileColumn';
import { GRID_HEIGHT, TableCard, TableFilter, Toolbar } from '../TableCard';

const PAGE_SIZE = 100;

/** The addresses that get no notifications, to be reactivated one by one. */
export default function EmailSuppressionList() {
  const { data: list, loading, error, refetch } = useGetSuppressionEmailList();
  const [searchValue, setSearchValue] = useState('');
  const filterLabel = useTranslate({ id: 'filter' });
  if (loading && !list) return <Spinner isRelative size={60} />;
  if (isAccessRefused(error)) return <Refusal />;
  return (
    <TableCard label={<HelpLink />}>
      <Toolbar>
        <TableFilter label={filterLabel} value={searchValue} onChange={setSearchValue} />
      </Toolbar>
      {error && !list && <LoadFailure error={error} onRetry={refetch} />}
      {list && <SuppressedEmails list={list} searchValue={searchValue} />}
    </TableCard>
  );
}

interface SuppressedEmailsProps {
  list: SuppressionEntry[];
  searchValue: string;
}

function SuppressedEmails({ list, searchValue }: SuppressedEmailsProps) {
  const { deleteSuppression, loading } = useDeleteSuppressionEmailList();
  const columns = useMemo(() => columnsWith(deleteSuppression), [deleteSuppression]);
  const label = useTranslate({ id: 'email_suppression_list' });
  const filtered = useMemo(() => {
    const wanted = searchValue.toLowerCase();
    return list.filter(({ email, userId }) => `${email} ${userId}`.toLowerCase().includes(wanted));
  }, [list, searchValue]);
  if (!list.length) return <NoItemsInList labelId="email_suppression_list_empty" />;
  return (
    <DataGrid
      aria-label={label}
      maxHeight={GRID_HEIGHT}
      columns={columns}
      rows={filtered}
      getRowId={({ emailId }) => emailId}
      loading={loading}
      initialState={{ pagination: { paginationModel: { pageSize: PAGE_SIZE } } }}
      pageSizeOptions={[PAGE_SIZE]}
      disableColumnMenu
      disableRowSelectionOnClick
    />
  );
}

const columnsWith = (reactivate: (emailId: number) => unknown): GridColumn<SuppressionEntry>[] => [
  profileColumn(({ userId }) => userId),
  { field: 'userId', headerId: 'suppression_user_id', flex: 1, minWidth: 85 },
  { field: 'emailId', headerId: 'suppression_email_id', flex: 1, minWidth: 85 },
  { field: 'email', headerId: 'email_heading', flex: 1, minWidth: 150 },
  {
    field: 'deleteEntry',
    headerId: 'suppression_reactivate',
    width: 150,
    sortable: false,
    display: 'flex',
    renderCell: ({ row, tabIndex }) => (
      <Button
        tertiary
        withBorder
        tabIndex={tabIndex}
        center
        text={<Translate id="reactivate" />}
        onClick={() => reactivate(row.emailId)}
      />
    ),
  },
];

/** The heading, which links to an explanation of the list. */
function HelpLink() {
  const explanation = useTranslate({ id: 'email_suppression_explanation' });
  return (
    <Link
      href={CONFIG.emailSuppressionHelpUrl}
      title={explanation}
      onClick={(event) => {
        event.preventDefault();
        openExternalLink(CONFIG.emailSuppressionHelpUrl);
      }}
    >
      <Translate id="email_suppression_list" /> <Glyph icon={faInfoCircle} />
    </Link>
  );
}

const Link = styled.a`
  color: inherit;
  text-decoration: none;
`;
