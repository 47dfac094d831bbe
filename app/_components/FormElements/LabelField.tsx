/*
 * Shows a label as static text in a filled row, without any control.
 */
import { styled } from 'lib/styling';
import type { ReactNode } from 'react';

interface LabelFieldProps {
  label: ReactNode;
  className?: string;
}

/** Static text styled like a form field. */
export const LabelField = ({ label, className }: LabelFieldProps) => (
  <Row className={className}>{label}</Row>
);

/**
 * The height is only a minimum, so that the row grows when a long label wraps, while `border-box`
 * counts padding within it.
 */
const Row = styled.div`
  display: flex;
  align-items: center;
  box-sizing: border-box;
  margin-bottom: 0.5rem;
  padding: 0 0.5rem;
  min-height: 2.5rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[100]};
  color: ${({ theme }) => theme.color.neutral[600]};
  font-size: 0.875rem;
`;
