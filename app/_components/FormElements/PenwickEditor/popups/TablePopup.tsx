import { type PhraseId, Translate } from 'app/_translate';
import { Table } from 'jodit/esm/modules/table/table.js';
import { useState } from 'react';
import type { Editor } from '../createEditor';
import { closestToCaret, edit, moveCaretToEnd } from '../selection';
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

function tableActions(editor: Editor, cell: HTMLTableCellElement): [PhraseId, () => void][] {
  const [table, row] = [cell.closest('table'), cell.closest('tr')];
  if (!table || !row) return [];
  const tables = editor.getInstance<Table>(Table, editor.o);
  const removing = (remove: () => void) => () => {
    remove();
    const firstCell = table.isConnected && table.querySelector('td, th');
    if (firstCell) return document.getSelection()?.collapse(firstCell, 0);
    table.remove();
    moveCaretToEnd(editor);
  };
  return [
    ['editor_row_above', () => tables.appendRow(table, row, false)],
    ['editor_row_below', () => tables.appendRow(table, row, true)],
    ['editor_column_before', () => tables.appendColumn(table, cell, false)],
    ['editor_column_after', () => tables.appendColumn(table, cell, true)],
    ['editor_delete_row', removing(() => tables.removeRow(table, row.rowIndex))],
    [
      'editor_delete_column',
      removing(() => tables.removeColumn(table, tables.formalCoordinate(table, cell)[1] ?? 0)),
    ],
    ['editor_delete_table', removing(() => table.remove())],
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
