import { styled } from 'lib/styling';
import type { ReactNode } from 'react';

/** The label above a value in view mode. Renders nothing if empty. */
export function ViewLabel({ children }: { children?: ReactNode }) {
  return children ? <Chip>{children}</Chip> : null;
}

const Chip = styled.div`
  display: flex;
  align-items: center;
  box-sizing: border-box;
  width: fit-content;
  min-height: 2rem;
  margin-bottom: 0.25rem;
  padding: 0.25rem 0.5rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
  color: ${({ theme }) => theme.color.neutral[500]};
  font-size: 0.875rem;
`;
