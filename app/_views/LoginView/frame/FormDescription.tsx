import { styled } from 'lib/styling';

/** Explains a form above its fields. */
export const FormDescription = styled.div`
  margin-bottom: 1rem;
  color: ${({ theme }) => theme.color.neutral[500]};
`;
