import { NARROW_DASHBOARD } from 'app/_components/SharedDashboardComponents/narrowDashboard';
import { styled, T6 } from 'lib/styling';
import type { ReactNode } from 'react';

export { SpreadRow as StyledFlexContainer } from 'app/_components/SpreadRow';

/** One block of a dashboard page. */
export const Section = styled.div<{ hideMarginBottom?: boolean }>`
  margin-bottom: ${({ hideMarginBottom }) => (hideMarginBottom ? 0 : '1.5rem')};
  padding: 0.5rem 2.25rem;
  transition: padding 0.2s;
  @media ${NARROW_DASHBOARD} {
    padding: 0.5rem;
  }
`;

/** A section's title. */
export const StyledLabel = ({ label }: { label: ReactNode }) => <Title>{label}</Title>;

const Title = styled(T6.withComponent('h2'))`
  margin: 0 0 0.5rem;
  color: ${({ theme }) => theme.color.neutral[500]};
`;
