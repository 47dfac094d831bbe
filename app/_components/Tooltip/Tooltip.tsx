import KitTooltip, { type TooltipProps } from '@mui/material/Tooltip';

/** The kit's tooltip; the global style lifts its class above dialogs and menus. */
export default function Tooltip({ classes, ...rest }: TooltipProps) {
  const popper = `tooltip-popper ${classes?.popper ?? ''}`;
  return <KitTooltip {...rest} classes={{ ...classes, popper }} />;
}
