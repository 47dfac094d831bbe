import { CustomEditor } from 'app/_components/FormElements/PenwickEditor/CustomEditor';
import { usePluginSettings } from './PluginSettingsContext';

/** The form of the plugin types whose only option is `html`. */
export function HTMLOptionEditor(field: { label: string; required?: boolean }) {
  const { options, setOption } = usePluginSettings<
    'HomeBlurb' | 'SearchBlurb' | 'TermsAndConditions'
  >();
  return (
    <CustomEditor
      {...field}
      placeholder=""
      value={options.html ?? ''}
      onChange={(value) => setOption({ name: 'html', value })}
    />
  );
}
