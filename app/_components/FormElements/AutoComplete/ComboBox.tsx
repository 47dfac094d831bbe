import useAutocomplete from '@mui/material/useAutocomplete';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { isNative } from 'lib/bridge';
import { styled } from 'lib/styling';
import {
  type ClipboardEventHandler,
  type FocusEvent,
  type FocusEventHandler,
  type SyntheticEvent,
  useEffect,
  useReducer,
} from 'react';
import { useFieldLabel } from '../FieldLabelContext';
import { Input } from '../Input/Input';
import { type ControlProps, withWrapper } from '../withWrapper';
import { AutoCompleteOption } from './AutoCompleteOption';
import { AutoCompleteTags } from './AutoCompleteTags';
import { isPlaceholder, type PickerRow } from './entries';
import { FieldIcons } from './FieldIcons';
import { ListFrame } from './ListFrame';

interface ComboBoxProps {
  'aria-label'?: string;
  value: SearchEntity[];
  rows: PickerRow[];
  /** All fetched options, including suppressed ones. */
  options: readonly SearchEntity[];
  /** The name of a selected entry for screen readers. */
  describe: (entry: SearchEntity) => string;
  isUnmatched: (entry: SearchEntity) => boolean;
  text: string;
  placeholder: string;
  loading?: boolean;
  disabled?: boolean;
  /** Skips filtering the rows by the typed text. */
  async: boolean;
  /** Nothing more can be chosen, so nothing can be typed. */
  isFull: boolean;
  /** A new selection replaces the previous one. */
  isSingle: boolean;
  hideSelected: boolean;
  sortable: boolean;
  limitTags: number;
  inMobileModal: boolean;
  fetchMore?: () => Promise<unknown>;
  /** Shows a "change" button in a disabled field. */
  onChangeOption?: () => void;
  /** Called with the new order after a chip is dragged. */
  onSort: (entries: SearchEntity[]) => void;
  /** Called with MUI's next value, before limits and validation are applied. */
  onPropose: (entries: (PickerRow | string)[]) => void;
  onInputChange: (event: SyntheticEvent | null, text: string, reason: string) => void;
  onPaste: ClipboardEventHandler;
  onFocus?: FocusEventHandler<HTMLInputElement>;
  onOpen?: () => () => void;
  onBlur: FocusEventHandler<HTMLInputElement>;
}

const isSame = (row: PickerRow, entry: PickerRow | string) =>
  typeof entry !== 'string' && entry.id === row.id;
const labelOf = (row: PickerRow | string) => (typeof row === 'string' ? row : row.label);
const all = (rows: PickerRow[]) => rows;

/** A text field with chips in it, and the list that opens below. */
function ComboBoxControl(props: ComboBoxProps & ControlProps) {
  const { value, disabled = false, isFull, inMobileModal, onPropose, onFocus, onOpen } = props;
  const labelId = useFieldLabel();
  const combo = useAutocomplete<PickerRow, true, false, true>({
    multiple: true,
    freeSolo: true,
    filterSelectedOptions: true,
    openOnFocus: inMobileModal,
    disableCloseOnSelect: inMobileModal,
    disabled,
    value,
    options: props.rows,
    filterOptions: props.async ? all : undefined,
    inputValue: props.text,
    getOptionLabel: labelOf,
    getOptionKey: (row) => (typeof row === 'string' ? row : row.id),
    getOptionDisabled: isPlaceholder,
    isOptionEqualToValue: isSame,
    onChange: (_, entries) => onPropose(entries),
    onInputChange: props.onInputChange,
  });
  useExtraRender(combo.popupOpen, props.rows, props.text, value);
  // The dialog is there for the list, even if that has closed.
  const isOpen = inMobileModal || combo.popupOpen;
  useEffect(() => (isOpen ? onOpen?.() : undefined), [isOpen, onOpen]);
  const input = combo.getInputProps();
  const rows = combo.groupedOptions;
  const name = { 'aria-labelledby': labelId, 'aria-label': props['aria-label'] };
  return (
    <Root>
      <div {...combo.getRootProps()}>
        <Field
          fullWidth
          disabled={disabled}
          placeholder={isFull ? '' : props.placeholder}
          slotProps={{
            input: {
              ref: combo.setAnchorEl,
              startAdornment: !props.hideSelected && (
                <AutoCompleteTags
                  value={value}
                  onStateChange={props.onSort}
                  getItemProps={combo.getItemProps}
                  canDelete={!disabled && (!props.isSingle || value.length > 1)}
                  sortable={props.sortable && !disabled}
                  limitTags={props.limitTags}
                  isUnmatched={props.isUnmatched}
                />
              ),
              endAdornment: (
                <FieldIcons
                  loading={props.loading}
                  disabled={disabled}
                  onChangeOption={props.onChangeOption}
                  clear={combo.dirty && !isFull ? combo.getClearProps() : undefined}
                  popup={combo.getPopupIndicatorProps()}
                />
              ),
            },
            htmlInput: {
              ...input,
              ...name,
              'aria-description': props.hideSelected
                ? undefined
                : value.map(props.describe).join(', '),
              // Not `readOnly`: a phone would show no keyboard, and so no Backspace to clear with.
              'aria-readonly': isFull,
              autoFocus: inMobileModal,
              onPaste: props.onPaste,
              onFocus: (event: FocusEvent<HTMLInputElement>) => {
                input.onFocus?.(event);
                onFocus?.(event);
              },
              onBlur: (event: FocusEvent<HTMLInputElement>) => {
                input.onBlur?.(event);
                props.onBlur(event);
              },
            },
          }}
        />
      </div>
      <ListSpace isKept={inMobileModal}>
        {combo.popupOpen && rows.length > 0 && (
          <ListFrame
            {...combo.getListboxProps()}
            {...name}
            aria-multiselectable={!props.isSingle}
            anchorEl={combo.anchorEl}
            options={props.options}
            fetchMore={props.fetchMore}
            inMobileModal={inMobileModal}
          >
            {rows.map((row, index) => {
              const { key, ...option } = combo.getOptionProps({ option: row, index });
              return (
                <li key={key} {...option}>
                  <AutoCompleteOption option={row} listOption />
                </li>
              );
            })}
          </ListFrame>
        )}
      </ListSpace>
    </Root>
  );
}

/**
 * On the first render after its rows have changed, MUI scrolls the list back to the top. Forces that
 * render at once. Otherwise any later one would move the rows under the member's pointer.
 */
function useExtraRender(...causes: unknown[]) {
  const [, rerender] = useReducer((count: number) => count + 1, 0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the causes are its dependencies
  useEffect(rerender, causes);
}

export const ComboBox = withWrapper(ComboBoxControl);

const Root = styled.div`
  position: relative;
  color: ${({ theme }) => theme.color.neutral[600]};
  font: 600 0.875rem / 1.25rem ${({ theme }) => theme.font.family};
`;

/**
 * In a dialog, the list has a fixed height that leaves room for the on-screen keyboard. It must not
 * shrink when the list closes, or the button below would move in the middle of a tap.
 */
const ListSpace = styled('div', { shouldForwardProp: (name) => name !== 'isKept' })<{
  isKept: boolean;
}>`
  ${({ isKept }) =>
    isKept && {
      display: 'flex',
      flexDirection: 'column',
      height: isNative() ? 'max(85vh - 3rem, 8rem)' : 'max(40vh - 3rem, 8rem)',
    }}
`;

const Field = styled(Input)`
  .MuiOutlinedInput-root {
    flex-wrap: wrap;
    gap: 0.25rem;
    min-height: 2.5rem;
    padding: 0.25rem 4rem 0.25rem 0.5rem;
  }
  /* A locked field's "change" button still works, so the field isn't dimmed. */
  && .MuiOutlinedInput-root.Mui-disabled:has(button:enabled) {
    opacity: 1;
  }
  .MuiOutlinedInput-input {
    flex: 1;
    min-width: 4rem;
    padding: 0.375rem 0;
  }
  /* Without room for text, the input stays beside a long chip instead of taking a line of its own. */
  .MuiOutlinedInput-input[aria-readonly='true'] {
    min-width: 1px;
  }
`;
