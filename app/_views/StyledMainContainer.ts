import { styled } from 'lib/styling';
import { listBackground } from 'lib/theme/themed';

/** The centred, scrolling column of an administration screen. */
export const StyledMainContainer = styled.div`
  box-sizing: border-box;
  margin: 0 auto;
  padding: 1rem 0.5rem;
  width: 50rem;
  max-width: min(100%, 100vw - 1rem);
  height: 100%;
  overflow-y: auto;
  ${listBackground}
  box-shadow: ${({ theme }) => theme.shadow.medium};
`;
