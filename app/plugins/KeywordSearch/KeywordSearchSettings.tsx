/*
 * Chooses between the classic and the minimal look of the search rows, and stores the choice in
 * the plugin's options.
 */
import { Radio } from 'app/_components/FormElements/Radio';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { KeywordSearchListItemType } from 'app/vantor/hooks/plugins/query/PluginOptions';
import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';

const listItemTypesOptions = [
  { label: <Translate id="search_rows_classic" />, value: KeywordSearchListItemType.classic },
  { label: <Translate id="search_rows_minimal" />, value: KeywordSearchListItemType.minimal },
];

/**
 * An unset option shows as minimal, but nothing is stored until somebody chooses. The chosen value
 * is looked up among the options because the radio's callback doesn't give the enum type; the
 * lookup yields a known value or undefined.
 */
function KeywordSearchSettings() {
  const { translate } = useTranslation();
  const { options, setOption } = usePluginSettings<'KeywordSearch'>();
  return (
    <Radio
      label={translate('search_rows')}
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
