import KitTooltip, { type TooltipProps } from '@mui/material/Tooltip';

/** The kit's tooltip; the global style lifts its class above dialogs and menus. */
export default function Tooltip(props: TooltipProps) {
  return <KitTooltip slotProps={{ popper: { className: 'tooltip-popper' } }} {...props} />;
}
