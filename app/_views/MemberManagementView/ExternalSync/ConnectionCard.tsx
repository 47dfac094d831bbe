import { faPencil, faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useTranslate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { Icon } from 'lib/components/Icon';
import type { StyledIcon } from 'lib/icons/iconStyle';
import { styled, T5, T6 } from 'lib/styling';
import type { ReactNode } from 'react';

interface ConnectionCardProps {
  icon: StyledIcon;
  name: string;
  text: ReactNode;
  /** Colours the left border. */
  isInUse: boolean;
  /** The controls at the right. */
  children: ReactNode;
}

/** A sync or sign-in server. */
export const ConnectionCard = (props: ConnectionCardProps) => (
  <Card aria-label={props.name} isInUse={props.isInUse}>
    <Icon icon={props.icon} />
    <Summary>
      <T5>{props.name}</T5>
      <T6>{props.text}</T6>
    </Summary>
    {props.children}
  </Card>
);

export const EditIcon = ({ onClick }: { onClick: () => void }) => (
  <Icon className="edit" icon={faPencil} title={useTranslate({ id: 'edit' })} onClick={onClick} />
);

interface DeleteIconProps {
  message: string;
  /** What members lose by it. */
  consequence: string | false;
  /** The confirmation stays open with the error when it rejects. */
  onDelete: () => Promise<unknown>;
}

export function DeleteIcon({ message, consequence, onDelete }: DeleteIconProps) {
  const { translate } = useTranslation();
  const { openModal } = useModal();
  const confirm = () =>
    openModal(
      ModalType.confirmAction,
      {},
      {
        message: (
          <>
            <div>{message}</div>
            {consequence && <div>{consequence}</div>}
          </>
        ),
        confirmButtonText: translate('connection_delete'),
        confirmAction: onDelete,
      },
    );
  return <Icon icon={faTrashCan} title={translate('delete')} onClick={confirm} />;
}

const Card = styled('article', { shouldForwardProp: (name) => name !== 'isInUse' })<{
  isInUse: boolean;
}>`
  display: flex;
  align-items: center;
  margin-bottom: 0.5rem;
  padding: 0.5rem 0.5rem 0.5rem 0;
  border-left: 0.25rem solid
    ${({ theme, isInUse }) => (isInUse ? 'var(--accent)' : theme.color.neutral[300])};
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};

  /* Touch screens always show the pencil. */
  @media (hover: hover) {
    &:not(:hover, :focus-within) .edit {
      opacity: 0;
    }
  }
`;

const Summary = styled.div`
  display: grid;
  flex: 1;
  min-width: 0;
  overflow-wrap: anywhere;
`;
