import { Checkbox, CheckboxVariant } from 'app/_components/FormElements/Checkbox';
import { Container } from 'app/_components/FormElements/Container';
import { Select } from 'app/_components/FormElements/Select';
import { ShowHideEntries } from 'app/_components/ShowHideWrapper/ShowHideEntries';
import { useState } from 'react';
import { ACLOptions, ACLOptionsMap } from './ACLOptions';
import { FadingColumn } from './FadingColumn';
import { usePluginSettings } from './PluginSettingsContext';
import { DEFAULT_ACL } from './workingCopy';

/** Edits who gets the plugin. */
export function ACLSettings() {
  const { acl, setACL } = usePluginSettings();
  const [isOpen, setIsOpen] = useState(false);
  const choose = (chosen: unknown) => {
    const security = ACLOptions.find(({ value }) => value === chosen)?.value;
    if (security) setACL((rule) => ({ ...(security === 'custom' ? DEFAULT_ACL : rule), security }));
  };
  return (
    <>
      <Checkbox
        inlineLabel
        variant={CheckboxVariant.switch}
        label="Show security settings"
        checked={isOpen}
        onChange={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <FadingColumn>
          <Container label="Security settings">
            <FadingColumn>
              <Select
                label="Who can see this plugin"
                options={ACLOptions}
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
  const { acl, setACL } = usePluginSettings();
  return (
    <FadingColumn>
      <ShowHideEntries
        label="Turn this plugin on for"
        value={acl.includeUserGroupIds}
        onChange={(includeUserGroupIds) => setACL((rule) => ({ ...rule, includeUserGroupIds }))}
      />
      <ShowHideEntries
        label="except for:"
        value={acl.excludeUserGroupIds}
        onChange={(excludeUserGroupIds) => setACL((rule) => ({ ...rule, excludeUserGroupIds }))}
      />
    </FadingColumn>
  );
}
