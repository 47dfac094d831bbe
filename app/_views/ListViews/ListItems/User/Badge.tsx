import { styled, T7, useTheme } from 'lib/styling';
import { readableOn } from 'lib/theme/readableOn';

/** The status chip of a member's row. */
export function Badge({ badge }: { badge: string }) {
  const { primary, neutral, white } = useTheme().color;
  if (!badge) return null;
  const background = badge === 'Owner' ? readableOn(white, primary) : neutral[600];
  return <Chip style={{ background }}>{badge}</Chip>;
}

const Chip = styled(T7)`
  flex: none;
  padding: 0.125rem 0.5rem;
  border-radius: 0.375rem;
  color: ${({ theme }) => theme.color.white};
`;
