import { styled } from 'lib/styling';

/** The fixed-size box for a row's cover image. */
export const CoverBox = styled.div`
  display: flex;
  align-items: center;
  justify-content: center;
  flex: none;
  overflow: hidden;
  width: 4rem;
  height: 4rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
  color: ${({ theme }) => theme.color.neutral[600]};
`;
