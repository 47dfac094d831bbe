/*
 * Decides whether a link appears on phones and whether it has a URL of its own there. Each field
 * depends on the one before: the custom URL check needs the link to be offered, and the URL input
 * needs that check as well.
 */
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Container } from 'app/_components/FormElements/Container';
import { useTranslation } from 'app/_translate/TranslationContext';
import { FadingColumn } from '../PluginSettings/FadingColumn';
import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';
import { OptionCheck, OptionInput } from './optionFields';

/** Whether the phone app offers a link, and with which URL. */
export function MobileSettings() {
  const { translate } = useTranslation();
  const { options, setOption } = usePluginSettings<'MenuLink'>();
  // The option is stored the other way round from the tick. Unticking an offered link therefore
  // stores the current `isOffered`, true, as `desktopOnly`.
  const isOffered = !options.desktopOnly;
  return (
    <Container label={translate('device_settings')}>
      <FadingColumn>
        <Checkbox
          inlineLabel
          label={translate('link_on_devices')}
          checked={isOffered}
          onChange={() => setOption({ name: 'desktopOnly', value: isOffered })}
        />
        {isOffered && (
          <OptionCheck name="hasCustomMobileUrl" label={translate('link_differs_on_devices')} />
        )}
        {isOffered && options.hasCustomMobileUrl && (
          <OptionInput name="mobileUrl" label={translate('link_for_devices')} />
        )}
      </FadingColumn>
    </Container>
  );
}
