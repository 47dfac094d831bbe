import { type DataGridProps, useGridApiRef } from '@mui/x-data-grid';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useKeptWork } from 'app/_helpers/unsavedWork/keptWork';
import { useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { useTranslate } from 'app/_translate';
import { useFetchPhrase } from 'app/vantor/hooks/settings/query/useAvailableLanguages';
import { useEffect, useState } from 'react';
import { languageIdOf, type PhraseRow } from './phraseRows';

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

  const fetchPhrase = useFetchPhrase();
  const { enqueueSnackbar } = useSnackbar();
  const contested = useTranslate({ id: 'edited_by_colleague' });
  /** Brings the opened cell up to date, or says that a colleague has changed what is being replaced. */
  const onCellEditStart: DataGridProps['onCellEditStart'] = async ({ id, field, value = '' }) => {
    // Without an answer, the member edits what was loaded before.
    const newest = await fetchPhrase(languageIdOf(field), String(id)).catch(() => value);
    const cell = grid.current?.state.editRows[id]?.[field];
    if (!cell || newest === value) return;
    if (cell.value !== value) enqueueSnackbar(contested);
    else void grid.current?.setEditCellValue({ id, field, value: newest });
  };
  return { grid, keptId: kept?.id, reopen, onCellEditStart, onCellEditStop };
}
