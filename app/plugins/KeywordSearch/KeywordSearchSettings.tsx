import { Radio } from 'app/_components/FormElements/Radio';
import { KeywordSearchListItemType } from 'app/vantor/hooks/plugins/query/PluginOptions';
import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';

const listItemTypesOptions = [
  { label: 'Classic', value: KeywordSearchListItemType.classic },
  { label: 'Minimal', value: KeywordSearchListItemType.minimal },
];

function KeywordSearchSettings() {
  const { options, setOption } = usePluginSettings<'KeywordSearch'>();
  return (
    <Radio
      label="List item display types"
      options={listItemTypesOptions}
      value={options.listItemType ?? KeywordSearchListItemType.minimal}
      onChange={(_, chosen) =>
        setOption({
          name: 'listItemType',
          value: listItemTypesOptions.find(({ value }) => value === chosen)?.value,
        })
      }
    />
  );
}

export default withUpdatePluginSettingsWrapper(KeywordSearchSettings);
