import { faArrowUpRightFromSquare } from '@fortawesome/free-solid-svg-icons';
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Container } from 'app/_components/FormElements/Container';
import { Select } from 'app/_components/FormElements/Select';
import { ScreenType } from 'app/vantor/hooks/plugins/query/MenuLinkOptions';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { useEffect } from 'react';
import { FadingColumn } from '../PluginSettings/FadingColumn';
import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';
import { OptionCheck, OptionInput } from './optionFields';
import { ParameterMapping } from './ParameterMapping';
import { ROUTE_LABEL, RouteAliasInput } from './RouteAliasInput';

const linkTypeOptions = [
  { value: ScreenType.external, label: 'New tab' },
  { value: ScreenType.wide, label: 'IFrame (requires https)' },
  { value: ScreenType.modal, label: 'Full screen modal' },
];

interface AdvanceLinkSettingsProps {
  /** Support gets the single sign-on, profile and deep link options. */
  isAppSupport: boolean;
}

/** Where a link leads, and how it opens. */
export function AdvanceLinkSettings({ isAppSupport }: AdvanceLinkSettingsProps) {
  const isExternal = usePluginSettings<'MenuLink'>().options.isExternalLink ?? true;
  const externalLabel = (
    <>
      {isExternal && <ExternalIcon icon={faArrowUpRightFromSquare} />}
      Is it external link ?
    </>
  );
  return (
    <Container label="Advanced link settings">
      <FadingColumn>
        <OptionCheck name="isExternalLink" label={externalLabel} isOnByDefault />
        {isExternal ? (
          <ExternalLinkFields isAppSupport={isAppSupport} />
        ) : (
          <OptionInput name="routeAlias" label={ROUTE_LABEL} />
        )}
      </FadingColumn>
    </Container>
  );
}

function ExternalLinkFields({ isAppSupport }: AdvanceLinkSettingsProps) {
  const { options, setOption } = usePluginSettings<'MenuLink'>();
  const hasUrl = !options.isLinkInUserProfile;
  const chooseScreenType = (chosen: unknown) =>
    setOption({
      name: 'screenType',
      value: linkTypeOptions.find(({ value }) => value === chosen)?.value,
    });
  return (
    <FadingColumn>
      {hasUrl && <OptionInput name="url" label="Link URL" />}
      {isAppSupport && (
        <OptionCheck name="isLinkInUserProfile" label="Get this link from user profile ?" />
      )}
      {!hasUrl && <OptionInput name="profileFieldName" label="User profile field" />}
      <RouteAliasInput />
      <OptionCheck name="sendSession" label="Send session (if this plugin is configured for SSO)" />
      <OptionCheck name="includeSessionKey" label="Include session key" />
      {hasUrl && isAppSupport && <SignOnFields />}
      {hasUrl && <ParameterMapping />}
      {isAppSupport && <DeepLinkCheck />}
      <Select
        label="Open this link in"
        options={linkTypeOptions}
        value={options.screenType ?? ScreenType.external}
        onChange={({ target }) => chooseScreenType(target.value)}
      />
    </FadingColumn>
  );
}

function SignOnFields() {
  const { options, setOption } = usePluginSettings<'MenuLink'>();
  const isPost = options.submitType === 'POST';
  return (
    <>
      <OptionCheck
        name="isSSOLink"
        label="Is SSO link (ex. generated in plugin server from provided url ) ?"
      />
      <Checkbox
        inlineLabel
        label="Submit with POST"
        checked={isPost}
        onChange={() => setOption({ name: 'submitType', value: isPost ? '' : 'POST' })}
      />
    </>
  );
}

function DeepLinkCheck() {
  const { pluginId, options, setOption } = usePluginSettings<'MenuLink'>();
  // Unset means off when the link opens, so a new link stores the tick that it shows.
  const needsDefault = pluginId === undefined && options.deepLink === undefined;
  useEffect(() => {
    if (needsDefault) setOption({ name: 'deepLink', value: true });
  }, [needsDefault, setOption]);
  return (
    <OptionCheck
      name="deepLink"
      label="Allow passing hash parameters (deep linking):"
      isOnByDefault
    />
  );
}

const ExternalIcon = styled(Glyph)`
  margin-right: 0.5rem;
`;
