import { styled, T6 } from 'lib/styling';

export const StepForm = styled.div`
  width: 25rem;
  margin: 0.5rem auto;
  @media ${({ theme }) => theme.mediaBreakpoints.mobile} {
    width: 100%;
  }
`;

export const Blurb = styled(T6.withComponent('p'))`
  margin: 0 0.25rem 0.75rem;
  font-weight: 400;
`;
