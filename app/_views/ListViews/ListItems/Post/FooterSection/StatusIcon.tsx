/*
 * Shows the icon of a status, or nothing where that is null.
 */
import { Icon } from 'lib/components/Icon';
import { getStatusIcon } from './PostItemStatus';

export function StatusIcon({ status }: { status?: string }) {
  const icon = getStatusIcon(status);
  return icon && <Icon icon={icon} />;
}
