import type { SvgIconInput } from '../generated/resolvers';
import type { SvgIcon } from '../store/badges';

export const iconFrom = (icon: SvgIconInput): SvgIcon => ({
  name: icon.name,
  color: icon.color ?? '',
  secondaryColor: icon.secondaryColor ?? null,
  backgroundColor: icon.backgroundColor ?? null,
  spin: icon.spin ?? false,
  type: icon.type ?? 'solid',
});
