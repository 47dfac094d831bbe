import { faUser } from '@fortawesome/free-solid-svg-icons';
import { DataGrid } from 'app/_components/DataGrid/DataGrid';
import { LoadFailure } from 'app/_components/LoadFailure';
import { Refusal } from 'app/_components/Refusal';
import { DownloadButton } from 'app/_components/SharedDashboardComponents/DownloadButton';
import { Translate, useTranslate } from 'app/_translate';
import { isAccessRefused } from 'app/vantor/hooks/shared/isServerRejection';
import { useAppMemberDetails } from 'app/vantor/hooks/user/query/useAppMemberDetails';
import { useAppMemberDetailsCSV } from 'app/vantor/hooks/user/query/useAppMemberDetailsCSV';
import { Icon } from 'lib/components/Icon';
import { styled, T6 } from 'lib/styling';
import { useState } from 'react';
import { GRID_HEIGHT, TableCard, TableFilter, Toolbar } from '../TableCard';
import { memberDetailsColumns } from './memberDetailsColumns';

const DEFAULT_PAGE_SIZE = 100;

/** The cursors of the pages up to the one on screen. */
const FIRST_PAGE = [0];

/** A table of all members, which the server searches and pages. */
export default function MemberDetails() {
  const [searchValue, setSearchValue] = useState('');
  const [cursors, setCursors] = useState(FIRST_PAGE);
  const { data, loading, error, refetch } = useAppMemberDetails({
    searchValue,
    cursor: cursors.at(-1),
    take: DEFAULT_PAGE_SIZE,
  });
  const { appMemberDetails: rows, totalMembers, cursor: nextCursor } = data;

  const [masterTotal, setMasterTotal] = useState(0);
  if (totalMembers > masterTotal) setMasterTotal(totalMembers);

  const page = cursors.length - 1;
  const openPage = (wanted: number) => {
    if (wanted < page) setCursors(cursors.slice(0, wanted + 1));
    if (wanted === page + 1 && nextCursor !== undefined) setCursors([...cursors, nextCursor]);
  };
  const search = (text: string) => {
    setSearchValue(text);
    setCursors(FIRST_PAGE);
  };

  const pageSize = Math.min(totalMembers || DEFAULT_PAGE_SIZE, DEFAULT_PAGE_SIZE);
  const title = useTranslate({ id: 'member_details' });
  const filterLabel = useTranslate({ id: 'filter_members' });
  if (isAccessRefused(error)) return <Refusal />;
  return (
    <TableCard label={title}>
      <Toolbar>
        <TableFilter label={filterLabel} value={searchValue} onChange={search} />
        {masterTotal > 0 && (
          <>
            <T6 role="status">
              <Translate id="users_found" extraProps={{ smart_count: totalMembers }} />
            </T6>
            <Total count={masterTotal} />
          </>
        )}
      </Toolbar>
      {error && !rows.length ? (
        <LoadFailure error={error} onRetry={refetch} />
      ) : (
        <DataGrid
          aria-label={title}
          maxHeight={GRID_HEIGHT}
          columns={memberDetailsColumns}
          rows={rows}
          loading={loading}
          slotProps={{ loadingOverlay: { variant: 'skeleton' } }}
          hideFooter={masterTotal === 0}
          paginationMode="server"
          rowCount={totalMembers}
          paginationModel={{ page, pageSize }}
          pageSizeOptions={[pageSize]}
          onPaginationModelChange={(model) => openPage(model.page)}
          disableColumnMenu
          disableColumnFilter
          disableRowSelectionOnClick
        />
      )}
    </TableCard>
  );
}

/** The size of the organisation, and the button that has the whole table mailed. */
function Total({ count }: { count: number }) {
  const { getAppMemberDetailsCSV } = useAppMemberDetailsCSV();
  return (
    <TotalRow>
      <Icon icon={faUser} size={1.5} />
      <T6>
        <Translate id="total_users" extraProps={{ smart_count: count }} />
      </T6>
      <DownloadButton onRequest={(email) => getAppMemberDetailsCSV({ email })} />
    </TotalRow>
  );
}

const TotalRow = styled.div`
  display: flex;
  align-items: center;
  gap: 0.25rem;
  margin-left: auto;
`;
