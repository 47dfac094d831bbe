import { Checkbox, CheckboxVariant } from 'app/_components/FormElements/Checkbox';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useSetUserAsExternal } from 'app/vantor/hooks/user/mutations/useSetUserAsExternal';
import { useSetUserAsInternal } from 'app/vantor/hooks/user/mutations/useSetUserAsInternal';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';

export function SetMemberExternal({ user }: { user: Profile }) {
  const { setUserAsExternal } = useSetUserAsExternal({ userId: user.id });
  const { setUserAsInternal } = useSetUserAsInternal({ userId: user.id });
  const { openModal } = useModal();
  const { translate } = useTranslation();
  const ask = () =>
    openModal(
      ModalType.confirmAction,
      { title: <Translate id="confirm" /> },
      {
        message: (
          <Translate
            id="set_external_or_interal_confirmation"
            extraProps={{
              externalOrInternal: translate(
                user.external ? 'member_internal_value' : 'member_external',
              ),
            }}
          />
        ),
        confirmAction: user.external ? setUserAsInternal : setUserAsExternal,
      },
    );
  return (
    <Checkbox
      padded
      inlineLabel
      variant={CheckboxVariant.switch}
      label={<Translate id="set_member_external" />}
      checked={user.external}
      onChange={ask}
    />
  );
}
