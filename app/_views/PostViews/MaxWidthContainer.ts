import { styled } from 'lib/styling';

const WIDTHS = { medium: '25rem', large: '37.5rem' };

/** Keeps lines short enough to read. */
export const MaxWidthContainer = styled('div', {
  shouldForwardProp: (name) => name !== 'size',
})<{ size?: keyof typeof WIDTHS }>`
  margin: 0 auto;
  width: 100%;
  max-width: ${({ size = 'large' }) => WIDTHS[size]};
`;
