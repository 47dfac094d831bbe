import { faAngleDown, faAngleUp } from '@fortawesome/free-solid-svg-icons';
import { Icon } from 'lib/components/Icon';
import { styled, T6 } from 'lib/styling';
import type { ReactNode } from 'react';

const Label = ({ label }: { label?: ReactNode }) => (label ? <T6>{label}</T6> : null);

export const Show = ({ label }: { label?: ReactNode }) => (
  <>
    <Label label={label} />
    <Icon icon={faAngleDown} />
  </>
);

export const Hide = ({ label }: { label?: ReactNode }) => (
  <Outline style={{ paddingLeft: label ? '0.5rem' : 0 }}>
    <Label label={label} />
    <Icon icon={faAngleUp} />
  </Outline>
);

const Outline = styled.span`
  display: flex;
  align-items: center;
  justify-content: inherit;
  box-sizing: border-box;
  width: 100%;
  border: 0.125rem solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.375rem;
`;
