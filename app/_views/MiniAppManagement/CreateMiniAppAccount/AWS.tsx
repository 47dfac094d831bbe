/*
 * Shows the two key fields, and below them the domain and permission choices once domainsOf()
 * returns a list for the current keys. It keeps no state: values come from the form, and changes
 * go to onChange as partial forms, so the parent must merge them.
 */
import { Select } from 'app/_components/FormElements/Select';
import { type PhraseId, Translate } from 'app/_translate';
import type { MiniAppAdminLevel, MiniAppSecurityType } from 'app/types';
import { Box } from '../dialogParts';
import { type AccountForm, AdminLevelOptions, domainsOf, SecurityOptions } from './accountForm';
import { DebouncedInput } from './DebouncedInput';

interface AWSProps {
  form: AccountForm;
  onChange: (changes: Partial<AccountForm>) => void;
}

/** The keys of the cloud account and, once they are verified, how the account is used. */
export function AWS({ form, onChange }: AWSProps) {
  // Undefined until the keys are verified. An empty list is still truthy, so it locks the keys and
  // shows a domain select without options. If a delayed edit still changes a key, the list becomes
  // undefined again, which unlocks the fields and hides the choices.
  const domains = domainsOf(form);
  return (
    <>
      <DebouncedInput
        labelId="aws_access_key"
        value={form.awsAccessKey}
        onChange={(awsAccessKey) => onChange({ awsAccessKey })}
        disabled={Boolean(domains)}
      />
      <DebouncedInput
        isSecret
        labelId="aws_secret_key"
        value={form.awsSecretKey}
        onChange={(awsSecretKey) => onChange({ awsSecretKey })}
        disabled={Boolean(domains)}
      />
      {domains && (
        <>
          <Select
            autoFocus
            padded
            label={<Translate id="select_domain_from_route_53" />}
            options={domains.map((domain) => ({ value: domain, label: domain }))}
            value={form.selectedDomain}
            onChange={({ target }) => onChange({ selectedDomain: String(target.value) })}
          />
          <AWSSecurity form={form} onChange={onChange} />
        </>
      )}
    </>
  );
}

/**
 * Two rules of the same shape, one for the account and one for its mini apps. They write to
 * separate form fields, and accountInput() needs all four values.
 */
const AWSSecurity = ({ form, onChange }: AWSProps) => (
  <>
    <Rule
      labelId="manage_account_permissions"
      type={form.accountSecurity}
      onTypeChange={(accountSecurity) => onChange({ accountSecurity })}
      level={form.accountAdminLevel}
      onLevelChange={(accountAdminLevel) => onChange({ accountAdminLevel })}
    />
    <Rule
      labelId="manage_mini_apps_permsissions"
      type={form.miniAppSecurity}
      onTypeChange={(miniAppSecurity) => onChange({ miniAppSecurity })}
      level={form.miniAppAdminLevel}
      onLevelChange={(miniAppAdminLevel) => onChange({ miniAppAdminLevel })}
    />
  </>
);

interface RuleProps {
  labelId: PhraseId;
  /**
   * An empty string means that nothing is chosen yet.
   */
  type: MiniAppSecurityType | '';
  onTypeChange: (type?: MiniAppSecurityType) => void;
  level: MiniAppAdminLevel | '';
  onLevelChange: (level?: MiniAppAdminLevel) => void;
}

/**
 * The enum value doubles as the phrase id of its label, so a new security type or admin level
 * needs a phrase with the same id.
 */
const optionOf = (value: MiniAppSecurityType | MiniAppAdminLevel) => ({
  value,
  label: <Translate id={value} />,
});

/**
 * The select's value is looked up in the option list, which gives it its enum type without a cast.
 * A value that isn't in the list is reported as undefined, and accountInput() then treats the
 * choice as missing.
 */
const Rule = ({ labelId, type, onTypeChange, level, onLevelChange }: RuleProps) => (
  <Box label={<Translate id={labelId} />}>
    <Select
      padded
      label={<Translate id="security_type" />}
      options={SecurityOptions.map(optionOf)}
      value={type}
      onChange={({ target }) => onTypeChange(SecurityOptions.find((one) => one === target.value))}
    />
    <Select
      padded
      label={<Translate id="admin_level" />}
      options={AdminLevelOptions.map(optionOf)}
      value={level}
      onChange={({ target }) =>
        onLevelChange(AdminLevelOptions.find((one) => one === target.value))
      }
    />
  </Box>
);
