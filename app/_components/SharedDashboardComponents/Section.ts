import { styled } from 'lib/styling';
import { NARROW_DASHBOARD } from './narrowDashboard';

/** One block of a full-width dashboard. A room's pages have a narrower `Section` of their own. */
export const Section = styled.div<{ hideMarginBottom?: boolean }>`
  margin-bottom: ${({ hideMarginBottom }) => (hideMarginBottom ? 0 : '0.5rem')};
  padding: 0.5rem 6.25rem;
  @media ${NARROW_DASHBOARD} {
    padding: 0.5rem;
  }
`;
