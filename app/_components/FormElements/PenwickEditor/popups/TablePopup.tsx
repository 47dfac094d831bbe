import { type PhraseId, Translate } from 'app/_translate';
import { Table } from 'jodit/esm/modules/table/table.js';
import { useState } from 'react';
import { closest, createEmptyLine, enterBlock } from '../blocks';
import type { Editor } from '../createEditor';
import { closestToCaret, edit, select } from '../selection';
import type { PopupProps } from './EditorPopup';
import { PopupButton, PopupField, PopupForm, PopupList, SubmitButton } from './popupParts';

const MAX_COLUMNS = 10;
const MAX_ROWS = 50;

function insertTable(editor: Editor, rows: number, columns: number) {
  const table = document.createElement('table');
  table.style.width = '100%';
  const cell = `<td style="width: ${Math.floor(100 / columns)}%;"><br></td>`;
  table.innerHTML = `<tbody>${`<tr>${cell.repeat(columns)}</tr>`.repeat(rows)}</tbody>`;
  editor.s.insertNode(table);
  document.getSelection()?.collapse(table.querySelector('td'), 0);
}

/** Leaves the caret where the table was. The editor finds a line for it there. */
function removeTable({ editor: area }: Editor, table: HTMLTableElement) {
  const place = document.createRange();
  place.selectNode(table);
  place.deleteContents();
  if (!area.hasChildNodes()) place.selectNodeContents(area.appendChild(createEmptyLine()));
  place.collapse(true);
  select(place);
}

const percent = (share: number) => `${Number((share * 100).toFixed(1))}%`;

/** Gives the new column as much of the width as the others have on average. */
function addColumn(table: HTMLTableElement, add: () => void) {
  const cellsOf = () => [...table.rows].flatMap((row) => [...row.cells]);
  const groups = table.querySelectorAll('colgroup');
  const shares = new Map(
    cellsOf().map((cell) => [cell, cell.offsetWidth / (cell.parentElement?.offsetWidth || 1)]),
  );
  add();
  for (const group of groups) group.remove();
  const count = Math.max(
    ...[...table.rows].map(({ cells }) => [...cells].reduce((sum, cell) => sum + cell.colSpan, 0)),
  );
  for (const cell of cellsOf()) {
    const share = shares.get(cell);
    if (share === undefined) cell.style.width = percent(1 / count);
    else if (cell.style.width || groups.length) cell.style.width = percent(share * (1 - 1 / count));
  }
}

function tableActions(editor: Editor, cell: HTMLTableCellElement): [PhraseId, () => void][] {
  const [table, row] = [
    closest<HTMLTableElement>(cell, 'table'),
    closest<HTMLTableRowElement>(cell, 'tr'),
  ];
  if (!table || !row) return [];
  const tables = editor.getInstance<Table>(Table, editor.o);
  const { rowIndex } = row;
  const { cellIndex } = cell;
  /** The caret stays where the cell was. */
  const removing = (remove: () => void) => () => {
    remove();
    const cells = [...([...table.rows].slice(0, rowIndex + 1).at(-1)?.cells ?? [])];
    const near = cells.slice(0, cellIndex + 1).at(-1) ?? table.querySelector('td, th');
    if (near) enterBlock(near, 'nextSibling');
    else removeTable(editor, table);
  };
  return [
    ['editor_row_above', () => tables.appendRow(table, row, false)],
    ['editor_row_below', () => tables.appendRow(table, row, true)],
    ['editor_column_before', () => addColumn(table, () => tables.appendColumn(table, cell, false))],
    ['editor_column_after', () => addColumn(table, () => tables.appendColumn(table, cell, true))],
    ['editor_delete_row', removing(() => tables.removeRow(table, rowIndex))],
    [
      'editor_delete_column',
      removing(() => tables.removeColumn(table, tables.formalCoordinate(table, cell)[1] ?? 0)),
    ],
    ['editor_delete_table', () => removeTable(editor, table)],
  ];
}

/** Edits the table at the caret, or inserts a new one. */
export function TablePopup({ editor, onClose }: PopupProps) {
  const [cell] = useState(() => closestToCaret<HTMLTableCellElement>(editor, 'td, th'));
  const [rows, setRows] = useState('2');
  const [columns, setColumns] = useState('3');
  const apply = (change: () => void) => {
    edit(editor, change);
    onClose();
  };
  if (cell)
    return (
      <PopupList>
        {tableActions(editor, cell).map(([label, action]) => (
          <PopupButton key={label} onClick={() => apply(action)}>
            <Translate id={label} />
          </PopupButton>
        ))}
      </PopupList>
    );
  return (
    <PopupForm onSubmit={() => apply(() => insertTable(editor, Number(rows), Number(columns)))}>
      <PopupField
        label="editor_rows"
        type="number"
        required
        min={1}
        max={MAX_ROWS}
        value={rows}
        onChange={setRows}
      />
      <PopupField
        label="editor_columns"
        type="number"
        required
        min={1}
        max={MAX_COLUMNS}
        value={columns}
        onChange={setColumns}
      />
      <SubmitButton label="editor_insert" />
    </PopupForm>
  );
}
