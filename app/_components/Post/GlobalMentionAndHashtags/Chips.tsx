import { type PhraseId, Translate } from 'app/_translate';
import { styled, T6 } from 'lib/styling';
import type { ReactNode } from 'react';

/** A heading with a row of chips. */
export const Chips = ({ labelId, children }: { labelId: PhraseId; children: ReactNode }) => (
  <Row>
    <T6>
      <Translate id={labelId} />:
    </T6>
    {children}
  </Row>
);

const Row = styled.div`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  gap: 0.25rem 0.5rem;
  margin-bottom: 0.5rem;
  color: ${({ theme }) => theme.color.neutral[500]};
`;

export const Chip = styled.button`
  padding: 0.25rem 0.5rem;
  max-width: 100%;
  border: 0;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
  color: ${({ theme }) => theme.color.neutral[600]};
  font: 600 0.875rem / 1.25rem ${({ theme }) => theme.font.family};
  overflow-wrap: anywhere;
  cursor: pointer;

  &:hover {
    background: ${({ theme }) => theme.color.neutral[100]};
  }
`;
