import { styled } from 'lib/styling';

/** An explanation under a control. */
export const Hint = styled.p`
  margin: 0 0 0.5rem;
  color: ${({ theme }) => theme.color.neutral[500]};
  font-size: 0.8125rem;
  line-height: 1.125rem;
`;
