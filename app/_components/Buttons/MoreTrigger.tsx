import { faEllipsisVertical } from '@fortawesome/free-solid-svg-icons';
import { Button } from 'lib/ui';
import type { ComponentProps } from 'react';

interface MoreTriggerProps extends ComponentProps<typeof Button> {
  label: string;
  isOpen: boolean;
}

/** The three-dot button without its menu, which the caller may load lazily. */
export const MoreTrigger = ({ label, isOpen, ...button }: MoreTriggerProps) => (
  <Button
    rightIcon={faEllipsisVertical}
    title={label}
    aria-haspopup="menu"
    aria-expanded={isOpen}
    active={isOpen}
    {...button}
  />
);
