/*
 * Edits the target of a menu link. An internal link asks for a route alias alone; an external one
 * takes its address from a URL or from a field of the member's profile, and shows further fields
 * to match. The fields read and write the same plugin options, so a change in one decides at once
 * which others are shown. The address field also takes part in saving and can hold it up.
 */
import { faArrowUpRightFromSquare } from '@fortawesome/free-solid-svg-icons';
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Container } from 'app/_components/FormElements/Container';
import { Input } from 'app/_components/FormElements/Input';
import { Select } from 'app/_components/FormElements/Select';
import { isLinkAddress } from 'app/_helpers/pluginLinkUtils';
import { useFinishOnSave } from 'app/_helpers/unsavedWork/pendingInputs';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { ScreenType } from 'app/vantor/hooks/plugins/query/MenuLinkOptions';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { useEffect, useRef, useState } from 'react';
import { FadingColumn } from '../PluginSettings/FadingColumn';
import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';
import { OptionCheck, OptionInput } from './optionFields';
import { ParameterMapping } from './ParameterMapping';
import { RouteAliasInput } from './RouteAliasInput';

const linkTypeOptions = [
  { value: ScreenType.external, label: <Translate id="link_opens_tab" /> },
  { value: ScreenType.wide, label: <Translate id="link_opens_frame" /> },
  { value: ScreenType.modal, label: <Translate id="link_opens_modal" /> },
];

interface AdvanceLinkSettingsProps {
  /** Support gets the single sign-on, profile and deep link options. */
  isAppSupport: boolean;
}

/** Where a link leads, and how it opens. */
export function AdvanceLinkSettings({ isAppSupport }: AdvanceLinkSettingsProps) {
  const { translate } = useTranslation();
  // An unset option counts as external. The checkbox below has the same default, and the two must
  // agree, or the tick would contradict the fields under it.
  const isExternal = usePluginSettings<'MenuLink'>().options.isExternalLink ?? true;
  const externalLabel = (
    <>
      {isExternal && <ExternalIcon icon={faArrowUpRightFromSquare} />}
      {translate('link_is_external')}
    </>
  );
  return (
    <Container label={translate('link_advanced_settings')}>
      <FadingColumn>
        <OptionCheck name="isExternalLink" label={externalLabel} isOnByDefault />
        {isExternal ? (
          <ExternalLinkFields isAppSupport={isAppSupport} />
        ) : (
          <OptionInput required name="routeAlias" label={translate('alias_route')} />
        )}
      </FadingColumn>
    </Container>
  );
}

/**
 * The address input and the profile field exclude each other. Sign-on and parameter mapping go
 * with an address, so they disappear when the link comes from the profile.
 */
function ExternalLinkFields({ isAppSupport }: AdvanceLinkSettingsProps) {
  const { translate } = useTranslation();
  const { options, setOption } = usePluginSettings<'MenuLink'>();
  const hasUrl = !options.isLinkInUserProfile;
  // The select gives a loosely typed value, so it is matched against the offered screen types: a
  // known one is stored, anything else becomes undefined.
  const chooseScreenType = (chosen: unknown) =>
    setOption({
      name: 'screenType',
      value: linkTypeOptions.find(({ value }) => value === chosen)?.value,
    });
  return (
    <FadingColumn>
      {hasUrl && <AddressInput />}
      {isAppSupport && (
        <OptionCheck name="isLinkInUserProfile" label={translate('link_from_profile')} />
      )}
      {!hasUrl && (
        <OptionInput required name="profileFieldName" label={translate('link_profile_field')} />
      )}
      <RouteAliasInput />
      <OptionCheck name="sendSession" label={translate('link_sends_session')} />
      <OptionCheck name="includeSessionKey" label={translate('link_includes_key')} />
      {hasUrl && isAppSupport && <SignOnFields />}
      {hasUrl && <ParameterMapping />}
      {isAppSupport && <DeepLinkCheck />}
      <Select
        label={translate('link_opens_in')}
        options={linkTypeOptions}
        value={options.screenType ?? ScreenType.external}
        onChange={({ target }) => chooseScreenType(target.value)}
      />
    </FadingColumn>
  );
}

/** A link to nowhere would stand in everybody's menu, so it holds up the save. */
function AddressInput() {
  const { translate } = useTranslation();
  const { options, setOption } = usePluginSettings<'MenuLink'>();
  const { url = '', isSSOLink } = options;
  // Keeps the refused text, not a flag. If `exampl` is refused, the error shows while the field
  // holds exactly that; typing one more letter hides it without any reset, and going back to
  // `exampl` shows it again.
  const [refused, setRefused] = useState<string>();
  const input = useRef<HTMLInputElement>(null);
  // Returning true lets the save go on; returning the input holds it up and names the field at
  // fault. A blank address and a sign-on link pass without the address check, so this refuses only
  // text that `isLinkAddress` rejects.
  useFinishOnSave(() => {
    if (!url.trim() || isSSOLink || isLinkAddress(url)) return true;
    setRefused(url);
    return input.current;
  });
  return (
    <Input
      required
      inputRef={input}
      label={translate('link_address')}
      value={url}
      validationError={url && url === refused ? { message: translate('link_incomplete') } : null}
      onChange={({ target }) => setOption({ name: 'url', value: target.value })}
    />
  );
}

function SignOnFields() {
  const { translate } = useTranslation();
  const { options, setOption } = usePluginSettings<'MenuLink'>();
  // The option is stored as `POST` or an empty string, so every value other than `POST`, unset
  // included, shows as unticked.
  const isPost = options.submitType === 'POST';
  return (
    <>
      <OptionCheck name="isSSOLink" label={translate('link_uses_sign_on')} />
      <Checkbox
        inlineLabel
        label={translate('link_uses_post')}
        checked={isPost}
        onChange={() => setOption({ name: 'submitType', value: isPost ? '' : 'POST' })}
      />
    </>
  );
}

function DeepLinkCheck() {
  const { translate } = useTranslation();
  const { pluginId, options, fillInOptions } = usePluginSettings<'MenuLink'>();
  // Unset means off when the link opens, so a new link stores the tick that it shows.
  const isNew = pluginId === undefined;
  // Turns false as soon as a value is stored, so the effect fills in the default once. A tick that
  // somebody removes is stored as a value other than undefined and isn't overwritten.
  const needsDefault = isNew && options.deepLink === undefined;
  useEffect(() => {
    // Builds on the latest options, not on those of this render, so that other changes made in the
    // meantime survive.
    if (needsDefault) fillInOptions((latest) => ({ ...latest, deepLink: true }));
  }, [needsDefault, fillInOptions]);
  return (
    <OptionCheck name="deepLink" label={translate('link_passes_hash')} isOnByDefault={isNew} />
  );
}

const ExternalIcon = styled(Glyph)`
  margin-right: 0.5rem;
`;
