import { styled } from 'lib/styling';

/** The centred, scrolling column of an administration screen. */
export const StyledMainContainer = styled.div`
  box-sizing: border-box;
  margin: 0 auto;
  padding: 1rem 0.5rem;
  width: 50rem;
  max-width: calc(100vw - 1rem);
  height: 100%;
  overflow-y: auto;
  background: ${({ theme }) => theme.color.neutral[50]};
  box-shadow: ${({ theme }) => theme.shadow.medium};
`;
