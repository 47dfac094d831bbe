import { getSystemIcon } from 'app/_components/Icon/getSystemIcon';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { type PhraseId, serverPhraseId, Translate, useTranslate } from 'app/_translate';
import { Button } from 'lib/ui';
import type { RoomOption } from '../RoomInfoContext';

type Look = Pick<RoomOption, 'label' | 'icon'>;

export const OptionButton = ({ label, icon, onClick }: Look & { onClick: () => void }) => (
  <Button
    tertiary
    withBorder
    padded
    text={<Translate id={serverPhraseId(label)} />}
    rightIcon={getSystemIcon(icon)}
    onClick={onClick}
  />
);

interface ConfirmedOptionProps extends Look {
  messageId?: PhraseId;
  /** If it rejects, the dialog stays open and shows the error. */
  confirmAction: () => Promise<unknown>;
}

/** An option that asks first, in a dialog titled like the button. */
export function ConfirmedOption({ label, icon, messageId, confirmAction }: ConfirmedOptionProps) {
  const { openModal } = useModal();
  const title = useTranslate({ id: serverPhraseId(label) });
  const message = messageId && <Translate id={messageId} />;
  const ask = () => openModal(ModalType.confirmAction, { title }, { message, confirmAction });
  return <OptionButton label={label} icon={icon} onClick={ask} />;
}
