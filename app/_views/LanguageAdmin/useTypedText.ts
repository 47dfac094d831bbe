import { type DataGridProps, useGridApiRef } from '@mui/x-data-grid';
import { useKeptWork } from 'app/_helpers/unsavedWork/keptWork';
import { useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { useEffect, useRef } from 'react';
import type { PhraseRow } from './phraseRows';

/** What is being typed into a cell. */
interface TypedText {
  id: string;
  field: string;
  text: string;
}

const KEPT_AS = 'phrase';
const NOTHING: TypedText = { id: '', field: '', text: '' };

/**
 * The grid saves a cell once the member leaves it. Until then its text is guarded, and after the end
 * of the session its cell opens again.
 */
export function useTypedText(rows: readonly PhraseRow[]) {
  const grid = useGridApiRef();
  const kept = useKeptWork(KEPT_AS, NOTHING);
  const resumed = useRef(false);

  const read = () =>
    Object.entries(grid.current?.state.editRows ?? {})
      .flatMap(([id, cells]) =>
        Object.entries(cells).map(([field, { value }]): TypedText => ({ id, field, text: value })),
      )
      .find(({ id, field, text }) => text !== (grid.current?.getRow(id)?.[field] ?? ''));
  useUnsavedWork(() => Boolean(read()), { keep: { name: KEPT_AS, read } });

  useEffect(() => {
    if (resumed.current || !kept || !rows.some(({ id }) => id === kept.id)) return;
    const { id, field, text } = kept;
    if (!grid.current?.getColumn(field)) return;
    resumed.current = true;
    grid.current.startCellEditMode({
      id,
      field,
      ...(text ? { initialValue: text } : { deleteValue: true }),
    });
  }, [rows, kept, grid]);

  /** A click on an answer to "Leave without saving?" must not save the cell. */
  const onCellEditStop: DataGridProps['onCellEditStop'] = ({ id, field, reason }, event) => {
    const { target } = 'target' in event ? event : {};
    if (reason !== 'cellFocusOut' || !(target instanceof Element)) return;
    if (!target.closest('[role=dialog]')) return;
    event.defaultMuiPrevented = true;
    grid.current?.setCellFocus(id, field);
  };
  return { grid, keptId: kept?.id, onCellEditStop };
}
