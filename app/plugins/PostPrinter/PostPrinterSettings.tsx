/*
 * Edits the print button's label and the posts that show it. The input holds no text of its own:
 * what is typed goes to `setOption` and returns through `options`.
 */
import { Input } from 'app/_components/FormElements/Input';
import { Translate } from 'app/_translate';
import { FadingColumn } from '../PluginSettings/FadingColumn';
import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';
import { PostScopeFields } from '../postScope/PostScopeFields';

function PostPrinterSettings() {
  // A missing label is shown as blank text, since React would treat an input with an undefined
  // value as uncontrolled.
  const { options, setOption } = usePluginSettings<'PostPrinter'>();
  return (
    <FadingColumn>
      <Input
        label={<Translate id="print_button_label" />}
        value={options.buttonLabel ?? ''}
        onChange={({ target }) => setOption({ name: 'buttonLabel', value: target.value })}
      />
      <PostScopeFields />
    </FadingColumn>
  );
}

export default withUpdatePluginSettingsWrapper(PostPrinterSettings);
