/*
 * Edits which posts the translator covers and which languages it offers. The scope is left to
 * `PostScopeFields`. The checkboxes share one option, `selectedLanguages`, and a click on one of
 * them hands the whole new list to `setOption`.
 */
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Container } from 'app/_components/FormElements/Container';
import { Translate } from 'app/_translate';
import { PluginPostScope } from 'app/vantor/hooks/plugins/query/pluginForPost';
import { styled, T6 } from 'lib/styling';
import { FadingColumn } from '../PluginSettings/FadingColumn';
import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';
import { PostScopeFields } from '../postScope/PostScopeFields';
import { DEFAULT_LANGUAGES, ENGLISH, SPANISH } from './defaultLanguages';

/**
 * English must stay the imported object: the list below recognises it by identity, and a copy with
 * the same value would get a checkbox.
 */
const allLanguages = [
  ENGLISH,
  { value: 'de', label: 'Deutsch' },
  SPANISH,
  { value: 'fr', label: 'Français' },
  { value: 'pl', label: 'Polski' },
  { value: 'pt-BR', label: 'Português (Brasil)' },
  { value: 'pt-PT', label: 'Português (Portugal)' },
  { value: 'zh-CN', label: '大陆简体' },
  { value: 'zh-TW', label: '臺灣正體' },
];

/**
 * English is shown as plain text marked as the default, so it can't be deselected here.
 */
function PostLanguageTranslatorSettings() {
  return (
    <FadingColumn>
      <PostScopeFields defaultScope={PluginPostScope.allPosts} />
      <Container label={<Translate id="available_languages" />}>
        <Languages>
          {allLanguages.map((language) =>
            language === ENGLISH ? (
              <Fixed key={language.value}>
                {language.label} (<Translate id="default" />)
              </Fixed>
            ) : (
              <LanguageCheckbox key={language.value} language={language} />
            ),
          )}
        </Languages>
      </Container>
    </FadingColumn>
  );
}

function LanguageCheckbox({ language }: { language: typeof ENGLISH }) {
  const { options, setOption } = usePluginSettings<'PostLanguageTranslator'>();
  // Until a list is stored, the boxes show the defaults, and the first click passes them on as
  // well: ticking `de` sends `en`, `es` and `de`. A newly ticked language goes to the end,
  // whatever its place on the screen.
  const selected = options.selectedLanguages ?? DEFAULT_LANGUAGES;
  // Compares by `value`, so a stored language matches even if it is another object. With `en` and
  // `es` selected, the box for `es` is left with one other, and 1 < 2 ticks it. The box for `de`
  // is left with both, and 2 < 2 does not.
  const others = selected.filter(({ value }) => value !== language.value);
  const isSelected = others.length < selected.length;
  return (
    <Checkbox
      inlineLabel
      fullWidth
      label={language.label}
      checked={isSelected}
      onChange={() =>
        setOption({ name: 'selectedLanguages', value: isSelected ? others : [...others, language] })
      }
    />
  );
}

export default withUpdatePluginSettingsWrapper(PostLanguageTranslatorSettings);

const Languages = styled.div`
  display: grid;
  grid-template-columns: repeat(auto-fill, minmax(12rem, 1fr));
  align-items: center;
  gap: 0.5rem;
`;

const Fixed = styled(T6)`
  padding: 0.5rem 0.625rem;
`;
