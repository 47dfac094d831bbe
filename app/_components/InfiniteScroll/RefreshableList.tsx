import { faSync } from '@fortawesome/free-solid-svg-icons';
import { SpreadRow } from 'app/_components/SpreadRow';
import { useTranslate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { Button } from 'lib/ui';
import { type ReactNode, useState } from 'react';
import { FocusHolder } from '../FocusHolder';
import { PagedList, type PagedListProps } from './PagedList';

interface RefreshableListProps<Row> extends Omit<PagedListProps<Row>, 'isRefreshing'> {
  heading: ReactNode;
  /** Puts the rows into a box of their own. */
  renderRows?: (rows: ReactNode) => ReactNode;
}

/**
 * A `PagedList` under a heading with a refresh button. The loader replaces the rows only while the
 * button's refetch runs: a live one must not close what is open in the rows.
 */
export function RefreshableList<Row extends { id: number }>({
  heading,
  renderRows = (rows) => rows,
  ...list
}: RefreshableListProps<Row>) {
  const { refetch, loadingRefetch } = list.pager;
  const [isRequested, setIsRequested] = useState(false);
  const label = useTranslate({ id: 'refresh' });
  const refresh = async () => {
    setIsRequested(true);
    // A failure shows in the list.
    await refetch().catch(() => {});
    setIsRequested(false);
  };
  return (
    <>
      <SpreadRow>
        {heading}
        <Button
          tertiary
          withBorder
          width="2.5rem"
          aria-label={label}
          title={label}
          style={{ padding: 0, justifyContent: 'center' }}
          leftIconComponent={<Glyph icon={faSync} spin={loadingRefetch} />}
          onClick={refresh}
        />
      </SpreadRow>
      <FocusHolder>
        {renderRows(<PagedList {...list} isRefreshing={isRequested && loadingRefetch} />)}
      </FocusHolder>
    </>
  );
}
