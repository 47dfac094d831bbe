/*
 * Puts together the settings of a menu link: its icon, and behind a switch the advanced and phone
 * settings. A hook keeps a generated route alias in step with the label. Inputs may hold text that
 * is not yet stored, so both the switch and Save go through the pending inputs. Options that only
 * support can edit lock the switch for everybody else.
 */
import { Checkbox, CheckboxVariant } from 'app/_components/FormElements/Checkbox';
import { Container } from 'app/_components/FormElements/Container';
import type { SvgIcon } from 'app/_components/Icon/svgIcon';
import { IconPickerWithUpload } from 'app/_components/IconPicker/IconPickerWithUpload';
import { PendingInputsContext, useFinishOnSave } from 'app/_helpers/unsavedWork/pendingInputs';
import { Translate } from 'app/_translate';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { styled } from 'lib/styling';
import { ErrorBanner } from 'lib/ui';
import { useContext, useLayoutEffect, useState } from 'react';
import { FadingColumn } from '../PluginSettings/FadingColumn';
import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';
import { AdvanceLinkSettings } from './AdvanceLinkSettings';
import { MobileSettings } from './MobileSettings';
import { generateAlias } from './routeAlias';
import { useOtherAliases } from './useOtherAliases';

/**
 * One of these being set is enough to lock the advanced settings for a user who isn't support, as
 * that user couldn't see or undo it there.
 */
const SUPPORT_OPTIONS = [
  'submitType',
  'isSSOLink',
  'isLinkInUserProfile',
  'hasCustomMobileUrl',
] as const;

/**
 * Gives an external link without a route alias one made from its label. It follows the label until
 * somebody types another alias. An internal link leads to the alias, which nobody can guess.
 */
function useGeneratedAlias() {
  const { options, fillInOptions, label } = usePluginSettings<'MenuLink'>();
  const { otherAliases, loading } = useOtherAliases();
  const { routeAlias, isExternalLink = true } = options;
  // An internal link counts as having no label, so switching to internal clears an alias that was
  // made here but leaves a typed one.
  const source = isExternalLink ? label : '';
  const [made, setMade] = useState({ source: '', alias: '' });
  // The alias is replaced only while it still equals the one made last. A new link starts with
  // both empty, so its first label makes an alias, and a later label replaces it. Once somebody
  // types another, the two differ and it stays. A link that already has an alias differs from the
  // start. While the other aliases load, nothing is made, since the new one is generated with them
  // in view.
  const isOutdated = !loading && source !== made.source && (routeAlias || '') === made.alias;
  // A layout effect, so that a label flushed by Save has its alias before the request is built.
  useLayoutEffect(() => {
    if (!isOutdated) return;
    const alias = source && generateAlias(source, otherAliases);
    // Recording the source ends the cycle: on the next render it equals `made.source`, and the
    // effect has nothing to do.
    setMade({ source, alias });
    fillInOptions((latest) => ({ ...latest, routeAlias: alias }));
  }, [isOutdated, source, otherAliases, fillInOptions]);
}

function MenuLinkSettings() {
  const { options, pluginId } = usePluginSettings<'MenuLink'>();
  const { isAppSupport } = useGetMyUserAdminLevel();
  const isNew = pluginId === undefined;
  // A new link starts with its advanced settings open, an existing one with them closed.
  const [showMore, setShowMore] = useState(isNew);
  const isLocked = !isAppSupport && SUPPORT_OPTIONS.some((name) => options[name]);
  const inputs = useContext(PendingInputsContext);
  const toggle = () => {
    // Settling comes first, so that the question about refused inputs covers what was typed last.
    inputs?.settle();
    // A refused route would be lost with its field.
    if (inputs?.hasRefused()) inputs.finish();
    else setShowMore(!showMore);
  };
  useGeneratedAlias();
  useFinishOnSave(() => {
    // A new link may lack its target, whose field says so once it is there.
    if (isNew) setShowMore(true);
    return true;
  });

  return (
    <FadingColumn>
      <Container>
        <IconSelectUpload />
      </Container>
      <Row>
        <Checkbox
          inlineLabel
          fullWidth={false}
          variant={CheckboxVariant.switch}
          label={<Translate id="show_more" />}
          checked={showMore}
          disabled={isLocked}
          onChange={toggle}
        />
        {isLocked && (
          <LockNotice>
            <Translate id="custom_plugin_link_error_message" />
          </LockNotice>
        )}
      </Row>
      {showMore && !isLocked && (
        <FadingColumn>
          <AdvanceLinkSettings isAppSupport={isAppSupport} />
          {isAppSupport && <MobileSettings />}
        </FadingColumn>
      )}
    </FadingColumn>
  );
}

function IconSelectUpload() {
  const { options, updateOptions } = usePluginSettings<'MenuLink'>();
  const { iconUrl, svgIcon, iconName } = options;
  // An uploaded image and a designed icon exclude each other: choosing one sets the other to null.
  // An image also clears the older `iconName`, which is shown only while there is no `svgIcon`.
  const choose = (url: string | null, designed?: SvgIcon) =>
    updateOptions((latest) =>
      url
        ? { ...latest, svgIcon: null, iconName: null, iconUrl: url }
        : { ...latest, iconUrl: null, svgIcon: designed },
    );
  return (
    <IconPickerWithUpload
      iconUrl={iconUrl}
      svgIcon={svgIcon ?? (iconName ? { name: iconName } : null)}
      onChange={choose}
    />
  );
}

const Row = styled.div`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  gap: 0.5rem;
`;

const LockNotice = styled(ErrorBanner)`
  flex: 1 1 14rem;
  max-width: none;
  max-height: none;
  margin: 0;
`;

export default withUpdatePluginSettingsWrapper(MenuLinkSettings, { needsLabel: true });
