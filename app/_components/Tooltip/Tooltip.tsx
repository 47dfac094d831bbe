import KitTooltip, { type TooltipProps } from '@mui/material/Tooltip';

/** MUI's tooltip, with a class that the global styles stack above dialogs and menus. */
export default function Tooltip({ classes, ...rest }: TooltipProps) {
  const popper = `tooltip-popper ${classes?.popper ?? ''}`;
  return <KitTooltip {...rest} classes={{ ...classes, popper }} />;
}
