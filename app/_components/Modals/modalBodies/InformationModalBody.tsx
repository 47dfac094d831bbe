import { useTranslation } from 'app/_translate/TranslationContext';
import type { IconDefinition } from 'lib/components/Glyph';
import { Icon } from 'lib/components/Icon';
import { styled, T6 } from 'lib/styling';
import type { ReactNode } from 'react';
import { useDialogTitleId } from '../DialogTitleId';
import { useModal } from '../ModalContext';
import { Action, Actions } from './actions';

export interface InformationProps {
  paragraphs?: ReactNode[];
  leftIcon?: IconDefinition;
  /** For a notice that its caller closes. */
  hideShowButton?: boolean;
  /** Runs after the dialog has closed through its button. */
  onConfirm?: () => void;
}

/** A notice with a button to acknowledge it. */
export default function InformationModalBody({
  paragraphs = [],
  leftIcon,
  hideShowButton,
  onConfirm,
}: InformationProps) {
  const { translate } = useTranslation();
  const { closeModal } = useModal();
  const confirm = () => {
    closeModal();
    onConfirm?.();
  };
  return (
    <Body>
      <Row>
        {leftIcon && <LeftIcon icon={leftIcon} />}
        <Text id={useDialogTitleId()}>
          {paragraphs.map((paragraph, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: paragraphs have no identity of their own
            <Paragraph key={index}>{paragraph}</Paragraph>
          ))}
        </Text>
      </Row>
      {!hideShowButton && (
        <Actions>
          <Action onClick={confirm} text={translate('got_it')} />
        </Actions>
      )}
    </Body>
  );
}

const Body = styled.div`
  width: 23rem;
  max-width: calc(100vw - 3rem);
`;

const Row = styled.div`
  display: flex;
  align-items: center;
`;

const LeftIcon = styled(Icon)`
  margin-right: 0.5rem;
  color: var(--accent);
`;

const Text = styled.div`
  min-width: 0;
  overflow-wrap: break-word;
`;

const Paragraph = styled(T6.withComponent('div'))`
  & + & {
    margin-top: 0.5rem;
  }
`;
