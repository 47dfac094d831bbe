import { Skeleton } from 'lib/components/Loaders';
import type { IconBorder } from './svgIcon';

interface IconPlaceholderProps {
  /** In pixels. Fills its container by default. */
  size?: number;
  border?: IconBorder;
  hasDarkBackground?: boolean;
}

/** Skeleton for an icon that is loading. */
export function IconPlaceholder({ size, border, hasDarkBackground }: IconPlaceholderProps) {
  const edge = size ? `${size}px` : '100%';
  return (
    <div style={{ width: edge, height: edge }}>
      <Skeleton
        width={edge}
        height={edge}
        round={border !== 'square'}
        secondary={hasDarkBackground}
      />
    </div>
  );
}
