import { faInfoCircle } from '@fortawesome/free-solid-svg-icons';
import { Glyph } from 'lib/components/Glyph';
import { styled, T5 } from 'lib/styling';
import type { ReactNode } from 'react';
import { useModal } from '../Modals/ModalContext';
import { ModalType } from '../Modals/ModalType';

interface InformationLabelProps {
  text: ReactNode;
  /** Content of the dialog that opens on click. */
  modalProps?: { title: ReactNode; paragraphs: ReactNode[] };
  padded?: boolean;
}

/** A row of text with an info icon; it can open a dialog with details. */
export function InformationLabel({ text, modalProps, padded }: InformationLabelProps) {
  const { openModal } = useModal();
  const content = (
    <>
      <T5>{text}</T5>
      <Info icon={faInfoCircle} />
    </>
  );
  if (!modalProps) return <Row padded={padded}>{content}</Row>;
  const { title, paragraphs } = modalProps;
  return (
    <ButtonRow
      type="button"
      padded={padded}
      onClick={() => openModal(ModalType.information, { title }, { paragraphs })}
    >
      {content}
    </ButtonRow>
  );
}

const Row = styled.div<{ padded?: boolean }>`
  display: flex;
  align-items: center;
  justify-content: space-between;
  gap: 0.5rem;
  box-sizing: border-box;
  margin: 0 0 ${({ padded }) => (padded ? '0.5rem' : 0)};
  padding: 0 0.5rem;
  width: 100%;
  min-height: 2.5rem;
  border: 2px solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.375rem;
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const ButtonRow = styled(Row.withComponent('button'))`
  background: none;
  text-align: left;
  cursor: pointer;
  &:focus-visible {
    outline: 2px solid var(--accent);
    outline-offset: 2px;
  }
`;

const Info = styled(Glyph)`
  flex: none;
  font-size: 1.25rem;
`;
