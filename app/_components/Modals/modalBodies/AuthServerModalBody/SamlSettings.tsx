import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Container } from 'app/_components/FormElements/Container';
import { Input } from 'app/_components/FormElements/Input';
import { type PhraseId, Translate } from 'app/_translate';
import { openExternalLink } from 'app/native/openExternalLink';
import { styled, T6 } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { neutral } from 'lib/theme/themed';
import { Button, useAppSettings } from 'lib/ui';
import type { SettingsProps } from '../ConnectionSettings/SettingsFields';
import { objectIn } from './authServerSettings';

interface ProviderField {
  labelId: PhraseId;
  name: string;
  /** The value is a URL inside an object. */
  isService?: boolean;
}

const providerFields: ProviderField[] = [
  { labelId: 'entity_id', name: 'entityId' },
  { labelId: 'single_signon_service_url', name: 'singleSignOnService', isService: true },
  { labelId: 'x_cert', name: 'x509cert' },
  { labelId: 'single_logout_service_url', name: 'singleLogoutService', isService: true },
];

interface SamlSettingsProps extends SettingsProps {
  onGenerateEntityId: () => void;
  loading: boolean;
}

/** Our side of a SAML connection, and what the identity provider's metadata said about the other. */
export function SamlSettings(props: SamlSettingsProps) {
  const { settings, onChange, onGenerateEntityId, loading } = props;
  const provider = objectIn(settings.idp);
  return (
    <>
      <Container label={<Translate id="sp_entity_id_container_label" />}>
        <EntityId value={objectIn(settings.sp).entityId} />
        {!settings.baseurl && (
          <Generate
            secondary
            loading={loading}
            text={<Translate id="generate_entityid" />}
            onClick={onGenerateEntityId}
          />
        )}
      </Container>
      <Checkbox
        inlineLabel
        label={<Translate id="lowercase_url_encoding" />}
        checked={settings.lowercaseUrlencoding === true}
        onChange={({ target }) => onChange({ lowercaseUrlencoding: target.checked })}
      />
      {Boolean(settings.idp) && (
        <Container label={<Translate id="idp_parsed_metadata" />}>
          <Column>
            {providerFields.map(({ labelId, name, isService }) => (
              <Input
                key={name}
                label={<Translate id={labelId} />}
                value={(isService ? objectIn(provider[name]).url : provider[name]) ?? ''}
                onChange={({ target: { value } }) =>
                  onChange({ idp: { ...provider, [name]: isService ? { url: value } : value } })
                }
              />
            ))}
          </Column>
        </Container>
      )}
    </>
  );
}

/** The server assigns it; until then its general form is shown. */
function EntityId({ value }: { value: unknown }) {
  const { domain_name } = useAppSettings();
  const placeholder = `https://${domain_name}/metadata/{*****}/samlsp`;
  if (typeof value !== 'string' || !value || value === placeholder) {
    return <Placeholder>{placeholder}</Placeholder>;
  }
  return (
    <Link
      href={value}
      onClick={(event) => {
        event.preventDefault();
        openExternalLink(value);
      }}
    >
      {value}
    </Link>
  );
}

const Column = styled.div`
  display: grid;
  gap: 0.75rem;
`;

const Placeholder = styled(T6.withComponent('div'))`
  color: ${neutral(500)};
  overflow-wrap: anywhere;
`;

const Link = styled(T6.withComponent('a'))`
  color: ${brandTextColor('primary')};
  overflow-wrap: anywhere;
`;

const Generate = styled(Button)`
  margin-top: 0.5rem;
`;
