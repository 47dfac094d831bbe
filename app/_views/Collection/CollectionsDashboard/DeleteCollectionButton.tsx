/*
 * Puts a delete button on a collection's card and asks for confirmation before anything happens.
 * The type of the id decides what a confirmed deletion does: a number goes to the server mutation,
 * and a string goes to the parent's `onDiscard`, which can simply drop the card.
 */
import { faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { CardButton } from 'app/_components/Buttons/CardButton';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { EditableCollection } from 'app/vantor/hooks/collections/Collection';
import { useDeleteCollection } from 'app/vantor/hooks/collections/mutations/useDeleteCollection';

interface DeleteCollectionButtonProps {
  collection: EditableCollection;
  /** Called instead of the server for a collection that was never saved. */
  onDiscard: (id: string) => void;
}

export function DeleteCollectionButton({ collection, onDiscard }: DeleteCollectionButtonProps) {
  const { id, value } = collection;
  const { translate } = useTranslation();
  const { openModal } = useModal();
  const { deleteCollection } = useDeleteCollection();

  // A missing or empty name is replaced by the phrase `this_collection`, so that the question
  // still reads as a sentence.
  const confirm = () =>
    openModal(ModalType.confirmAction, undefined, {
      message: translate('delete_collection_confirmation', {
        collection: value || translate('this_collection'),
      }),
      confirmButtonText: translate('delete'),
      cancelButtonText: translate('cancel'),
      // The check also narrows `id` to the string that `onDiscard` expects.
      confirmAction: () =>
        typeof id === 'number' ? deleteCollection({ collectionId: id }) : onDiscard(id),
    });
  return <CardButton icon={faTrashCan} labelId="delete_collection" onClick={confirm} />;
}
