import { Skeleton } from 'lib/components/Loaders';
import type { IconBorder } from './svgIcon';

interface IconPlaceholderProps {
  /** Pixels; without it, the whole place. */
  size?: number;
  border?: IconBorder;
  hasDarkBackground?: boolean;
}

/** The shape of an icon that is still on its way. */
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
