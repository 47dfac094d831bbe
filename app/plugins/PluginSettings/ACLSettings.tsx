import { Checkbox, CheckboxVariant } from 'app/_components/FormElements/Checkbox';
import { Container } from 'app/_components/FormElements/Container';
import { Select } from 'app/_components/FormElements/Select';
import { NobodyYet } from 'app/_components/NobodyYet';
import { ShowHideEntries } from 'app/_components/ShowHideWrapper/ShowHideEntries';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { Ref } from 'react';
import { ACLOptions, ACLOptionsMap } from './ACLOptions';
import { FadingColumn } from './FadingColumn';
import { usePluginSettings } from './PluginSettingsContext';
import { DEFAULT_ACL } from './workingCopy';

interface ACLSettingsProps {
  isOpen: boolean;
  onToggle: () => void;
  /** What shows while it is open. */
  ref: Ref<HTMLDivElement>;
}

/** Edits who gets the plugin. */
export function ACLSettings({ isOpen, onToggle, ref }: ACLSettingsProps) {
  const { translate } = useTranslation();
  const { acl, setACL } = usePluginSettings();
  const choose = (chosen: unknown) => {
    const security = ACLOptions.find(({ value }) => value === chosen)?.value;
    if (security) setACL((rule) => ({ ...(security === 'custom' ? DEFAULT_ACL : rule), security }));
  };
  return (
    <>
      <Checkbox
        inlineLabel
        variant={CheckboxVariant.switch}
        label={translate('show_plugin_visibility')}
        checked={isOpen}
        onChange={onToggle}
      />
      {isOpen && (
        <FadingColumn ref={ref}>
          <Container label={translate('plugin_visibility')}>
            <FadingColumn>
              <Select
                label={translate('plugin_visible_to')}
                options={ACLOptions.map(({ value, labelId }) => ({
                  value,
                  label: translate(labelId),
                }))}
                value={acl.security in ACLOptionsMap ? acl.security : ''}
                onChange={({ target }) => choose(target.value)}
              />
              {acl.security === 'custom' && <CustomLists />}
            </FadingColumn>
          </Container>
        </FadingColumn>
      )}
    </>
  );
}

function CustomLists() {
  const { translate } = useTranslation();
  const { acl, setACL } = usePluginSettings();
  return (
    <FadingColumn>
      <ShowHideEntries
        label={translate('plugin_on_for')}
        value={acl.includeUserGroupIds}
        onChange={(includeUserGroupIds) => setACL((rule) => ({ ...rule, includeUserGroupIds }))}
      />
      <ShowHideEntries
        label={translate('except_for')}
        value={acl.excludeUserGroupIds}
        onChange={(excludeUserGroupIds) => setACL((rule) => ({ ...rule, excludeUserGroupIds }))}
      />
    </FadingColumn>
  );
}

/** Says so while the lists leave nobody who gets the plugin. */
export function MissingAudience({ onChoose }: { onChoose: () => void }) {
  const { translate } = useTranslation();
  const { acl } = usePluginSettings();
  if (acl.security !== 'custom' || acl.includeUserGroupIds.length) return null;
  return (
    <NobodyYet
      message={translate('plugin_for_nobody')}
      remedy={translate('plugin_choose_audience')}
      onChoose={onChoose}
    />
  );
}
