import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useValidateUserEmailAddress } from 'app/vantor/hooks/user/mutations/useValidateUserEmailAddress';
import { RowButton } from './RowButton';

interface ValidateEmailButtonProps {
  emailAddress: string;
  emailId: number;
}

/** Verifies an address by hand. Its row unlocks through the cache. */
export function ValidateEmailButton({ emailAddress, emailId }: ValidateEmailButtonProps) {
  const { validateUserEmailAddress } = useValidateUserEmailAddress();
  const { openModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();

  const confirmAction = async () => {
    const { data } = await validateUserEmailAddress({ emailId });
    if (data?.validateUserEmailAddress)
      enqueueSnackbar(translate('validate_email_success_message'));
  };
  const message = (
    <Translate id="validate_email_confirmation_message" extraProps={{ email: emailAddress }} />
  );
  const ask = () =>
    openModal(ModalType.confirmAction, { title: translate('confirm') }, { message, confirmAction });
  return <RowButton text={translate('validate')} onClick={ask} />;
}
