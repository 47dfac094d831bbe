import { styled, T6 } from 'lib/styling';

/** A value under its label. */
export const ValueLine = styled(T6.withComponent('div'))`
  padding: 0.25rem 0.5rem;
  color: ${({ theme }) => theme.color.neutral[500]};
  overflow-wrap: anywhere;
`;
