/*
 * Wraps Material UI's select as a form field that takes its choices as an `options` array. The
 * component holds the open state itself, so that going back can close the menu, and tells the
 * caller of opening through `onOpen`. The chosen value and `onChange` pass through `rest` to
 * Material UI, which calls `onChange` only when the value differs. `onPick` takes another way,
 * from the click on a menu item, and so also hears of a repeated choice.
 */
import { faAngleDown, faCheck } from '@fortawesome/free-solid-svg-icons';
import FormControl from '@mui/material/FormControl';
import MenuItem from '@mui/material/MenuItem';
import MuiSelect, { type SelectProps as MuiSelectProps } from '@mui/material/Select';
import { useCloseOnBack } from 'app/_helpers/closeOnBack';
import { useOpenerName } from 'app/_helpers/hooks/useOpenerName';
import { useTranslate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { stackingLevels, styled } from 'lib/styling';
import { type ReactNode, useState } from 'react';
import { useFieldLabel } from '../FieldLabelContext';
import type { ControlProps } from '../withWrapper';
import { SelectList } from './SelectList';

/**
 * Headings and choices share one flat list, and their order alone decides what stands under which
 * heading.
 */
export interface SelectOption {
  /**
   * Also the React key, so it must be unique, for headings as well. It is compared strictly: a
   * chosen `'1'` does not find an option with the value `1`.
   */
  value: string | number;
  label: ReactNode;
  /** A heading over the options that follow. */
  isGroupLabel?: boolean;
  /** Indented under its heading. */
  suboption?: boolean;
  disabled?: boolean;
}

/**
 * The open state and its handlers are left out of the inherited props because the component
 * controls them; `onOpen` comes back without an event.
 */
interface SelectProps
  extends Omit<MuiSelectProps, 'onError' | 'label' | 'open' | 'onOpen' | 'onClose'> {
  options?: readonly SelectOption[];
  /** Called for each choice, even of the option that is already selected. */
  onPick?: (value: SelectOption['value']) => void;
  onOpen?: () => void;
}

/** Opens the menu just below the field, whichever option is selected. */
const menu: MuiSelectProps['MenuProps'] = {
  anchorOrigin: { vertical: 'top', horizontal: 'left' },
  transformOrigin: { vertical: -38, horizontal: 'left' },
  marginThreshold: 1,
  style: { zIndex: stackingLevels.menu },
  slots: { list: SelectList },
};

/**
 * The class name comes from Material UI and has to reach the element, since the `.MuiSelect-icon`
 * rules in `Field` place the arrow by it.
 */
const SelectIconComponent = ({ className }: { className?: string }) => (
  <span className={className}>
    <Glyph icon={faAngleDown} />
  </span>
);

/** A drop-down list. An option with the empty value shows as long as nothing is chosen. */
export function Select({
  options = [],
  onPick,
  onOpen,
  onError: _,
  label: __,
  ...rest
}: SelectProps & ControlProps) {
  const labelId = useFieldLabel();
  const [isOpen, setOpen] = useState(false);
  useCloseOnBack(isOpen, () => setOpen(false));
  const fallback = useTranslate({ id: 'menu' });
  // Names an option whose label is an empty string, which a screen reader would otherwise have
  // nothing to read for.
  const none = useTranslate({ id: 'choice_none' });
  // If this is empty, the translated fallback is used, so the dialog has a name even without a
  // field label.
  const openerName = useOpenerName(isOpen);
  // The open list is modal: it traps the focus and hides the page from screen readers.
  const paper = {
    role: 'dialog',
    'aria-labelledby': labelId,
    'aria-label': openerName || fallback,
  };
  // `rest` is spread after the defaults, so a caller's `renderValue` or `MenuProps` replaces the
  // one here entirely, including the menu's placement. With `displayEmpty`, `renderValue` also
  // runs for the empty value: `''` shows the label of the option whose value is `''`. A value that
  // no option has shows nothing.
  return (
    <FormControl fullWidth variant="outlined" className="form-control-root">
      <Field
        fullWidth
        displayEmpty
        labelId={labelId}
        open={isOpen}
        onOpen={() => {
          // Runs before the caller's `onOpen`, which may be missing.
          setOpen(true);
          onOpen?.();
        }}
        onClose={() => setOpen(false)}
        IconComponent={SelectIconComponent}
        MenuProps={{ ...menu, slotProps: { paper } }}
        renderValue={(chosen) => (
          <Shown>{options.find(({ value }) => value === chosen)?.label}</Shown>
        )}
        {...rest}
      >
        {options.map(({ value, label, isGroupLabel, suboption, disabled }) => (
          <MenuItem
            key={value}
            value={value}
            disabled={isGroupLabel || disabled}
            aria-label={label === '' ? none : undefined}
            onClick={onPick && (() => onPick(value))}
            className={suboption ? 'suboption' : undefined}
          >
            <Glyph icon={faCheck} className="tick" />
            {label}
          </MenuItem>
        ))}
      </Field>
    </FormControl>
  );
}

/** The field is a flex box, which cannot cut its own text before the arrow. */
const Shown = styled.span`
  overflow: hidden;
  text-overflow: ellipsis;
`;

/**
 * The repeated `&` raises the specificity above Material UI's own rules, so dropping one can bring
 * its borders, padding or disabled colour back. The text's right padding of 2.5rem keeps it clear
 * of the arrow, which sits 0.625rem from the edge. `-webkit-text-fill-color` is set because
 * Material UI gives disabled fields a fill of their own, which would win over `color`.
 */
const Field = styled(MuiSelect)`
  max-height: 2.5rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
  color: ${({ theme }) => theme.color.neutral[600]};
  font: 600 0.875rem / 1.25rem ${({ theme }) => theme.font.family};
  transition: all 0.1s linear;

  @media (hover: hover) {
    &:hover:not(.Mui-disabled) {
      background: ${({ theme }) => theme.color.neutral[200]};
    }
  }
  &&& fieldset {
    border: 2px solid ${({ theme }) => theme.color.neutral[200]};
  }
  &&&.Mui-focused,
  &&&:active:not(.Mui-disabled) {
    box-shadow: 0 0 0 2px var(--accent);
  }
  &&.Mui-disabled {
    opacity: 0.7;
    color: ${({ theme }) => theme.color.neutral[600]};
  }
  && .MuiSelect-select {
    display: flex;
    align-items: center;
    box-sizing: border-box;
    height: 2.5rem;
    min-height: 0;
    padding: 0 2.5rem 0 0.5rem;
    color: inherit;
    -webkit-text-fill-color: currentColor;
  }
  && .MuiSelect-icon {
    top: 50%;
    right: 0.625rem;
    color: inherit;
    font-size: 1.25rem;
    line-height: 1;
    transform: translateY(-50%);
  }
`;
