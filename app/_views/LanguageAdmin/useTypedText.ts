import { type DataGridProps, useGridApiRef } from '@mui/x-data-grid';
import { useKeptWork } from 'app/_helpers/unsavedWork/keptWork';
import { useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { useEffect, useState } from 'react';
import type { PhraseRow } from './phraseRows';

/** What is being typed into a cell. */
export interface TypedText {
  id: string;
  field: string;
  text: string;
}

const KEPT_AS = 'phrase';
const NOTHING: TypedText = { id: '', field: '', text: '' };

/**
 * The grid saves a cell once the member leaves it. Until then its text is guarded. Its cell opens
 * again after the end of the session, and with `reopen` after a failed save.
 */
export function useTypedText(rows: readonly PhraseRow[]) {
  const grid = useGridApiRef();
  const kept = useKeptWork(KEPT_AS, NOTHING);
  /** Texts whose cells are to open again, once their rows are shown. */
  const [unsaved, setUnsaved] = useState(kept ? [kept] : []);

  const read = () =>
    Object.entries(grid.current?.state.editRows ?? {})
      .flatMap(([id, cells]) =>
        Object.entries(cells).map(([field, { value }]): TypedText => ({ id, field, text: value })),
      )
      .find(({ id, field, text }) => text !== (grid.current?.getRow(id)?.[field] ?? ''));
  useUnsavedWork(() => Boolean(read()), { keep: { name: KEPT_AS, read } });

  useEffect(() => {
    const isShown = ({ id, field }: TypedText) =>
      rows.some((row) => row.id === id) && grid.current?.getColumn(field);
    const shown = unsaved.filter(isShown);
    if (!shown.length) return;
    setUnsaved((texts) => texts.filter((text) => !shown.includes(text)));
    for (const { id, field, text } of shown) {
      // The member may be typing there again.
      if (grid.current?.getCellMode(id, field) !== 'view') continue;
      grid.current.startCellEditMode({
        id,
        field,
        ...(text ? { initialValue: text } : { deleteValue: true }),
      });
    }
  }, [rows, unsaved, grid]);

  const reopen = (typed: TypedText) => setUnsaved((texts) => [...texts, typed]);

  /** A click on an answer to "Leave without saving?" must not save the cell. */
  const onCellEditStop: DataGridProps['onCellEditStop'] = ({ id, field, reason }, event) => {
    const { target } = 'target' in event ? event : {};
    if (reason !== 'cellFocusOut' || !(target instanceof Element)) return;
    if (!target.closest('[role=dialog]')) return;
    event.defaultMuiPrevented = true;
    grid.current?.setCellFocus(id, field);
  };
  return { grid, keptId: kept?.id, reopen, onCellEditStop };
}
