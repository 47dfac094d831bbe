import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Container } from 'app/_components/FormElements/Container';
import { FadingColumn } from '../PluginSettings/FadingColumn';
import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';
import { OptionCheck, OptionInput } from './optionFields';

/** Whether the phone app offers a link, and with which URL. */
export function MobileSettings() {
  const { options, setOption } = usePluginSettings<'MenuLink'>();
  const isOffered = !options.desktopOnly;
  return (
    <Container label="Device settings">
      <FadingColumn>
        <Checkbox
          inlineLabel
          label="Allow on mobile and tablets (native)"
          checked={isOffered}
          onChange={() => setOption({ name: 'desktopOnly', value: isOffered })}
        />
        {isOffered && (
          <OptionCheck name="hasCustomMobileUrl" label="Different link on native device?" />
        )}
        {isOffered && options.hasCustomMobileUrl && (
          <OptionInput name="mobileUrl" label="Mobile and table device link" />
        )}
      </FadingColumn>
    </Container>
  );
}
