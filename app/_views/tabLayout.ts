import { styled } from 'lib/styling';
import { white } from 'lib/theme/themed';

/** The column of cards below a screen's tabs, as wide as on a screen without tabs. */
export const TabColumn = styled.div`
  box-sizing: border-box;
  margin: 0 auto;
  padding: 1rem 0.5rem;
  width: 50rem;
  max-width: 100%;
`;

/** The one card below a screen's tabs. */
export const TabCard = styled.div`
  box-sizing: border-box;
  margin: 0.5rem auto;
  width: calc(100% - 1rem);
  border-radius: 0.375rem;
  background: ${white};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;
