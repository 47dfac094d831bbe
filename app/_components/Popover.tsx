import MuiPopover, { type PopoverProps } from '@mui/material/Popover';
import { useCloseOnBack } from 'app/_helpers/closeOnBack';

/** The library's popover, which Back closes on a phone. */
export function Popover(props: PopoverProps) {
  useCloseOnBack(props.open, () => props.onClose?.({}, 'escapeKeyDown'));
  return <MuiPopover {...props} />;
}
