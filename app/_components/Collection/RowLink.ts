import { styled, type Theme } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { Link } from 'react-router-dom';

/** The layout of a tile's row: an icon and a name. */
export const row = ({ theme }: { theme: Theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: '0.75rem',
  padding: '0.5rem',
  color: theme.color.neutral[700],
});

export const RowLink = styled(Link)`
  ${row};
  border-radius: 0.375rem;
  text-decoration: none;
  @media (hover: hover) {
    &:hover {
      background: ${neutral(100)};
    }
  }
`;
