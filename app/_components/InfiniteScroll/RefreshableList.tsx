import { faSync } from '@fortawesome/free-solid-svg-icons';
import { SpreadRow } from 'app/_components/SpreadRow';
import { useTranslate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { Button } from 'lib/ui';
import type { ReactNode } from 'react';
import { PagedList, type PagedListProps } from './PagedList';

interface RefreshableListProps<Row> extends PagedListProps<Row> {
  heading: ReactNode;
  /** Puts the rows into a box of their own. */
  renderRows?: (rows: ReactNode) => ReactNode;
}

/** A `PagedList` under a heading with a refresh button. */
export function RefreshableList<Row extends { id: number }>({
  heading,
  renderRows = (rows) => rows,
  ...list
}: RefreshableListProps<Row>) {
  const { refetch, loadingRefetch } = list.pager;
  const label = useTranslate({ id: 'refresh' });
  // A failure shows in the list.
  const refresh = () => refetch().catch(() => {});
  return (
    <>
      <SpreadRow>
        {heading}
        <Button
          tertiary
          withBorder
          width="2.5rem"
          title={label}
          style={{ padding: 0, justifyContent: 'center' }}
          leftIconComponent={<Glyph icon={faSync} spin={loadingRefetch} />}
          onClick={refresh}
        />
      </SpreadRow>
      {renderRows(<PagedList {...list} />)}
    </>
  );
}
