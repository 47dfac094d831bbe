/*
 * Shows one form of the list with its id, type and description, and buttons to edit, copy and
 * delete it. The buttons and the rendered description wait for `isSeen`, which spares a long list
 * much work; until then the description is plain text. The buttons open dialogs that get the
 * form's id and load the form themselves. Profile forms can be edited, but not copied or deleted
 * from here.
 */
import { faCopy, faPencil, faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { CardButton } from 'app/_components/Buttons/CardButton';
import { MessageHTMLContent } from 'app/_components/MessageHTMLContent/MessageHTMLContent';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useHistory } from 'app/_helpers/history';
import { useSeen } from 'app/_helpers/hooks/useSeen';
import { useTranslation } from 'app/_translate/TranslationContext';
import { stripTags } from 'app/native/notifications/stripTags';
import type { Form } from 'app/vantor/hooks/forms/query/Form';
import { Icon } from 'lib/components/Icon';
import { styled, T4, T6 } from 'lib/styling';
import { neutral, white } from 'lib/theme/themed';
import { useId } from 'react';
import { ConfirmFormEdit } from './ConfirmFormEdit';
import { formPath } from './formPath';
import { getFormIcon } from './formTypeIconMap';

export function FormCard({ form }: { form: Form }) {
  const { translate } = useTranslation();
  const { id: formId, name, type, description } = form;
  const { openModal } = useModal();
  const history = useHistory();
  // Labels the card and describes its buttons, which would otherwise sound the same on every card
  // to a screen reader.
  const nameId = useId();
  const { ref, isSeen } = useSeen<HTMLElement>();

  // Opens the dialog before it is known whether folders use the form. ConfirmFormEdit finds out
  // inside it and, if none does, closes it and goes to the editor. Its warning describes the
  // dialog, hence `hasOwnDescription`.
  const edit = () =>
    openModal(
      ModalType.confirmAction,
      { title: translate('form_edit') },
      {
        message: <ConfirmFormEdit formId={formId} />,
        hasOwnDescription: true,
        // For the user who confirms despite the warning. It leads to the same place as the
        // automatic move in ConfirmFormEdit.
        confirmAction: () => history.push(formPath(formId)),
      },
    );
  return (
    <Card ref={ref} aria-labelledby={nameId}>
      <Icon icon={getFormIcon(type)} />
      <Texts>
        <Name id={nameId}>{name}</Name>
        <Info>
          <span>
            {translate('form_id_is')} {formId}
          </span>
          {type && (
            <span>
              {translate('type_is')} {type}
            </span>
          )}
        </Info>
        {description && (
          <Description>
            {isSeen ? <MessageHTMLContent textContent={description} /> : stripTags(description)}
          </Description>
        )}
      </Texts>
      <Buttons>
        {isSeen && (
          <CardButton
            secondary
            icon={faPencil}
            labelId="edit"
            aria-describedby={nameId}
            onClick={edit}
          />
        )}
        {isSeen && type !== 'profile' && (
          <>
            <CardButton
              icon={faCopy}
              labelId="copy"
              aria-describedby={nameId}
              onClick={() => openModal(ModalType.createForm, { noPadding: true }, { formId })}
            />
            <CardButton
              icon={faTrashCan}
              labelId="delete"
              aria-describedby={nameId}
              onClick={() =>
                openModal(ModalType.deleteForm, { title: translate('form_delete') }, { formId })
              }
            />
          </>
        )}
      </Buttons>
    </Card>
  );
}

/**
 * Wraps, so on a narrow card the buttons drop below the texts, where their auto margin keeps them
 * on the right.
 */
const Card = styled.article`
  display: flex;
  flex-wrap: wrap;
  align-items: flex-start;
  gap: 0.25rem 0.5rem;
  margin-bottom: 0.5rem;
  padding: 0.75rem;
  border-radius: 0.375rem;
  background: ${white};
  box-shadow: ${({ theme }) => theme.shadow.medium};
  color: ${neutral(600)};
`;

/**
 * Starts from 10rem and takes the room that is left. Without `min-width: 0` a long word could keep
 * it from shrinking.
 */
const Texts = styled.div`
  flex: 1 1 10rem;
  min-width: 0;
  overflow-wrap: anywhere;
`;

/**
 * `withComponent` keeps the look of T4 and swaps the element, so names are real headings.
 */
const Name = styled(T4.withComponent('h2'))`
  margin: 0;
  color: ${neutral(700)};
`;

const Info = styled(T6.withComponent('div'))`
  display: flex;
  flex-wrap: wrap;
  gap: 0 1rem;
`;

/** Has room for one line until the description is rendered. */
const Description = styled.div`
  min-height: 1.75rem;
`;

/** Has room for three buttons, or a card would grow under a press when they are mounted. */
const Buttons = styled.div`
  display: flex;
  justify-content: flex-end;
  gap: 0.25rem;
  min-width: 8rem;
  margin-left: auto;
`;
