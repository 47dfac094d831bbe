import { Icon } from 'lib/components/Icon';
import { lookOf } from './PostItemStatus';

export function StatusIcon({ status }: { status?: string }) {
  const { icon } = lookOf(status);
  return icon && <Icon icon={icon} />;
}
