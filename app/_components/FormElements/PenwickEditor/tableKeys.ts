import { Table } from 'jodit/esm/modules/table/table.js';
import { closest, enterBlock, type Side } from './blocks';
import type { Editor } from './createEditor';
import { closestToCaret, edit } from './selection';
import { stopEvent } from './useEditorEvent';

export const isTab = ({ key, ctrlKey, altKey, metaKey }: KeyboardEvent) =>
  key === 'Tab' && !ctrlKey && !altKey && !metaKey;

/** The next cell on this side, row by row. */
export function cellBeside(cell: HTMLTableCellElement, side: Side) {
  const cells = [...(closest<HTMLTableElement>(cell, 'table')?.rows ?? [])].flatMap((row) => [
    ...row.cells,
  ]);
  return cells[cells.indexOf(cell) + (side === 'nextSibling' ? 1 : -1)];
}

/** Tab selects the next cell, after the last one in a new row. Shift+Tab goes back, and out. */
export function tabInTables(editor: Editor) {
  const moveToCell = (event: KeyboardEvent) => {
    if (!isTab(event)) return;
    const { shiftKey } = event;
    const cell = closestToCaret<HTMLTableCellElement>(editor, 'td, th');
    const table = closest<HTMLTableElement>(cell, 'table');
    if (!cell || !table) return;
    const findTarget = () => cellBeside(cell, shiftKey ? 'previousSibling' : 'nextSibling');
    if (!findTarget()) {
      if (shiftKey) return;
      const lastRow = [...table.rows].at(-1);
      edit(editor, () =>
        editor.getInstance<Table>(Table, editor.o).appendRow(table, lastRow ?? false, true),
      );
    }
    const target = findTarget();
    if (!target) return;
    stopEvent(event);
    target.scrollIntoView({ block: 'nearest' });
    const selection = document.getSelection();
    if (target.textContent.trim()) selection?.selectAllChildren(target);
    else selection?.collapse(target, 0);
  };
  const area: HTMLElement = editor.editor;
  area.addEventListener('keydown', moveToCell);
}

/**
 * Corrects a move up or down from a cell, where browsers go to the next cell in the row. Returns
 * false if the move leads out of the table.
 */
export function keepColumn(editor: Editor, cell: HTMLTableCellElement, side: Side) {
  if (closestToCaret(editor, 'td, th') === cell) return true;
  const row = closest<HTMLTableRowElement>(cell, 'tr');
  const rows = closest<HTMLTableElement>(cell, 'table')?.rows;
  const cells = row && rows?.[row.rowIndex + (side === 'nextSibling' ? 1 : -1)]?.cells;
  const target = cells?.[cell.cellIndex] ?? [...(cells ?? [])].at(-1);
  if (target) enterBlock(target, side);
  return Boolean(target);
}
