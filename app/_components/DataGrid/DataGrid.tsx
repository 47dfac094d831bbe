import {
  type DataGridProps,
  type GridColDef,
  type GridComparatorFn,
  type GridValidRowModel,
  gridStringOrNumberComparator,
  DataGrid as KitGrid,
} from '@mui/x-data-grid';
import { deDE } from '@mui/x-data-grid/locales';
import { announce } from 'app/_helpers/announce';
import { pageLanguage } from 'app/_helpers/localDate';
import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { styled } from 'lib/styling';
import { neutral, white } from 'lib/theme/themed';
import { useEffect, useMemo } from 'react';
import { KitPalette } from '../KitPalette';

/** Its heading is a phrase, unless the server names the column. */
export type GridColumn<Row extends GridValidRowModel> = GridColDef<Row> & { headerId?: PhraseId };

/** The kit's texts for its menus, by language. */
const kitTexts: Record<string, DataGridProps['localeText']> = {
  de: deDE.components.MuiDataGrid.defaultProps.localeText,
};

interface GridProps<Row extends GridValidRowModel> extends Omit<DataGridProps<Row>, 'columns'> {
  'aria-label': string;
  columns: readonly GridColumn<Row>[];
  /** The grid is as high as its rows up to this height, and scrolls beyond it. */
  maxHeight?: string;
}

/** A cell has room for one line. More would only slow the grid down. */
const MAX_CELL_TEXT = 1000;
const startOf = (value: unknown) =>
  typeof value === 'string' ? value.slice(0, MAX_CELL_TEXT) : value;

/** The kit sorts texts in the browser's language. */
function textComparator(): GridComparatorFn {
  const { compare } = new Intl.Collator(pageLanguage());
  return (a, b, ...cells) =>
    typeof a === 'string' && typeof b === 'string'
      ? compare(a, b)
      : gridStringOrNumberComparator(a, b, ...cells);
}

/**
 * MUI's data grid in the app's colours and language. It is large, so import it only from lazy-loaded
 * screens. A page holds 1 to 100 rows. Give editable columns the `cellClassName` "editable-cell".
 *
 * Its version is pinned: 9.19.0 adds listeners to the page that keep each closed grid in memory.
 */
export function DataGrid<Row extends GridValidRowModel>({
  localeText,
  maxHeight,
  columns,
  ...props
}: GridProps<Row>) {
  const { translate } = useTranslation();
  const headed = useMemo(() => {
    const texts = { valueFormatter: startOf, sortComparator: textComparator() };
    return columns.map(({ headerId, ...column }) => ({
      ...(!column.type && texts),
      ...column,
      ...(headerId && { headerName: translate(headerId) }),
    }));
  }, [columns, translate]);
  const texts = useMemo<DataGridProps['localeText']>(
    () => ({
      ...kitTexts[pageLanguage().split('-')[0] ?? ''],
      noRowsLabel: translate('no_results_found'),
      noResultsOverlayLabel: translate('no_results_found'),
      columnHeaderSortIconLabel: translate('grid_sort'),
      paginationRowsPerPage: translate('grid_rows_per_page'),
      paginationDisplayedRows: ({ from, to, count }) =>
        translate('grid_shown_rows', { from, to, total: count }),
      paginationItemAriaLabel: (type) => translate(`grid_${type}_page`),
      ...localeText,
    }),
    [translate, localeText],
  );
  const isEmpty = !props.loading && props.rows?.length === 0;
  const emptyText = texts?.noRowsLabel;
  useEffect(() => {
    if (isEmpty && emptyText) announce(emptyText);
  }, [isEmpty, emptyText]);
  return (
    <Container maxHeight={maxHeight}>
      <KitPalette>
        <KitGrid {...props} columns={headed} localeText={texts} />
      </KitPalette>
    </Container>
  );
}

const Container = styled.div<{ maxHeight?: string }>`
  display: flex;
  flex-direction: column;
  max-height: ${({ maxHeight }) => maxHeight};
  flex-grow: 1;
  min-width: 0;

  .MuiDataGrid-root {
    --DataGrid-rowBorderColor: ${({ theme }) => theme.color.primary};
    border-color: ${white};
    border-radius: 0.375rem;
    background: ${white};
  }
  /* Leave room for a full page while the first rows load. */
  .MuiDataGrid-root:has(.MuiDataGrid-skeletonLoadingOverlay) {
    --DataGrid-overlayHeight: ${({ maxHeight }) => maxHeight};
  }
  .MuiDataGrid-root .MuiDataGrid-columnSeparator {
    color: ${({ theme }) => theme.color.primary};
  }
  .MuiDataGrid-root .MuiDataGrid-columnHeader {
    background: ${white};
  }
  .MuiDataGrid-root :is(.MuiDataGrid-columnHeader, .MuiDataGrid-cell):focus {
    outline: 2px solid var(--accent);
    outline-offset: -2px;
  }
  .MuiDataGrid-root .MuiDataGrid-columnHeaderTitle {
    font-weight: 700;
  }
  /* The header sticks to the page's scroller, unless the grid has to scroll sideways itself. */
  .MuiDataGrid-autoHeight:not(:has(.MuiDataGrid-virtualScroller--hasScrollX)) {
    isolation: isolate;
    &,
    .MuiDataGrid-main,
    .MuiDataGrid-mainContent,
    .MuiDataGrid-virtualScroller {
      min-width: 0;
      /* Both ways: Safari paints nothing if only one is clipped. */
      overflow: clip !important;
    }
  }
  .editable-cell {
    background: ${neutral(100)};
  }
`;
