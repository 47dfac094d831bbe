import type { NotificationType } from 'app/types';
import { styled, T6 } from 'lib/styling';
import { TypeIcon } from './TypeIcon';

interface FooterSectionProps {
  type: NotificationType;
  reason: string;
}

/** The footer of a notification's row, showing why it was sent. */
export const FooterSection = ({ type, reason }: FooterSectionProps) => (
  <Band>
    <TypeIcon type={type} />
    <Reason>{reason}</Reason>
  </Band>
);

const Band = styled.div`
  display: flex;
  align-items: center;
  min-height: 2.5rem;
  border-radius: 0 0 0.375rem 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const Reason = styled(T6)`
  padding: 0.5rem 0.5rem 0.5rem 0;
  min-width: 0;
  overflow-wrap: anywhere;
`;
