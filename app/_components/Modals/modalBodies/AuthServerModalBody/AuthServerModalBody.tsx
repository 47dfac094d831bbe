import { Select } from 'app/_components/FormElements/Select';
import { DialogName, useDialogTitleId } from 'app/_components/Modals/DialogTitleId';
import { ScrollAdjustableTabHeader } from 'app/_components/ScrollAdjustableTabHeader/ScrollAdjustableTabHeader';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { AuthSetting } from 'app/vantor/hooks/settings/query/ExternalSync';
import { styled, T4 } from 'lib/styling';
import { ConnectionPanel } from '../ConnectionSettings/layout';
import { useChangeOfKind } from '../ConnectionSettings/useChangeOfKind';
import { AuthServerForm } from './AuthServerForm';
import { typeOptions } from './authServerKinds';
import { useEditedAuthServer } from './useEditedAuthServer';

interface AuthServerModalBodyProps {
  /** Missing to create a server. */
  setting?: AuthSetting;
  closeModal: () => void;
}

/** Creates or edits a server through which members sign in. */
export default function AuthServerModalBody({ setting, closeModal }: AuthServerModalBodyProps) {
  const { translate } = useTranslation();
  const server = useEditedAuthServer(setting);
  const { type, name, settings } = server.fields;
  const changeKind = useChangeOfKind(settings);
  const titleId = useDialogTitleId();
  return (
    <ConnectionPanel>
      {server.id ? (
        <DialogName>{name}</DialogName>
      ) : (
        <>
          <Heading id={titleId}>{translate('auth_server_creation')}</Heading>
          <Select
            padded
            label={translate('auth_server_type')}
            options={typeOptions}
            value={type}
            // Nothing typed for one kind may end up in the settings of another.
            onChange={({ target }) =>
              changeKind(() => server.edit({ type: String(target.value), settings: {} }))
            }
          />
        </>
      )}
      <ScrollAdjustableTabHeader
        tabs={[
          {
            id: 'settings',
            label: translate('settings_text'),
            component: <AuthServerForm key={type} server={server} closeModal={closeModal} />,
          },
        ]}
      />
    </ConnectionPanel>
  );
}

const Heading = styled(T4.withComponent('h2'))`
  margin: 0 2rem 0.75rem 0;
`;
