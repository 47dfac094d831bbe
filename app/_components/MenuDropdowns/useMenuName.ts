import type { PopoverProps } from '@mui/material/Popover';
import { nameOf } from 'app/_helpers/nameOf';
import { useTranslate } from 'app/_translate';

/** A menu without a header is called like what opened it. */
export function useMenuName(anchorEl: PopoverProps['anchorEl']): string {
  const fallback = useTranslate({ id: 'menu' });
  return (anchorEl instanceof Element && nameOf(anchorEl)) || fallback;
}
