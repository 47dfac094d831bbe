/*
 * Shows a language menu for the post in context and has the post translated into the picked
 * language. The languages come from the first translator plugin. A pick goes through `choose`,
 * which stores the language for the menu and starts the request. The hook at the end keeps one
 * request current by aborting the one before it, and ties a notice to each.
 */
import { faGlobe } from '@fortawesome/free-solid-svg-icons';
import { Select } from 'app/_components/FormElements/Select';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { Translate } from 'app/_translate';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { usePlugins } from 'app/vantor/hooks/plugins/query/usePlugins';
import { usePostTranslation } from 'app/vantor/hooks/posts/query/usePostTranslation';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { useEffect, useRef, useState } from 'react';
import { DEFAULT_LANGUAGES } from './defaultLanguages';

const COMMENT_LIMIT = 1000;

export default function PostLanguageTranslatorContent() {
  const { saved } = usePostContextState();
  const [plugin] = usePlugins({ type: PluginType.PostLanguageTranslator }).data;
  // Only a missing list gives the defaults. A list that was saved empty stays empty.
  const languages = plugin?.typeSpecificProps?.selectedLanguages ?? DEFAULT_LANGUAGES;
  // The menu gets this value only if the language is among its options, since a plugin's list need
  // not contain it.
  const [language, setLanguage] = useState('en');
  const translate = useLatestTranslation();

  function choose(chosen: string) {
    // Without a saved post there is no id to translate, so the menu keeps its language too.
    if (!saved) return;
    setLanguage(chosen);
    void translate(saved.id, chosen);
  }
  return (
    <Row data-no-print>
      <Select
        label={
          <>
            <Globe icon={faGlobe} />
            <Translate id="translate_plugin_label" />
          </>
        }
        options={languages}
        value={languages.some(({ value }) => value === language) ? language : ''}
        onChange={({ target }) => choose(String(target.value))}
        // Picking the current language again retries it, or undoes a translation left in the cache.
        onPick={(picked) => picked === language && choose(language)}
      />
    </Row>
  );
}

/** Translates with a notice. Another call, or unmounting, drops the running translation. */
function useLatestTranslation() {
  const { getTranslation } = usePostTranslation();
  const { enqueueSnackbar, closeSnackbar } = useSnackbar();
  // Kept in a ref so that the next call and the unmount reach the same controller without a
  // render.
  const running = useRef<AbortController>(undefined);
  useEffect(() => () => running.current?.abort(), []);

  return async (postId: number, languageTo: string) => {
    running.current?.abort();
    running.current = new AbortController();
    // Taken out of the ref before waiting, because a later call puts its own controller there. The
    // checks below must ask about this call's signal.
    const { signal } = running.current;
    const notice = enqueueSnackbar(<Translate id="translate_plugin_loading_message" />, {
      persist: true,
    });
    // Closes the notice at the moment of the abort, even if the request takes longer to settle.
    signal.addEventListener('abort', () => closeSnackbar(notice));
    try {
      await getTranslation({ postId, languageTo, limit: COMMENT_LIMIT }, signal);
    } catch {
      // A translation that was dropped on purpose also ends up here, and must not be reported as
      // an error.
      if (!signal.aborted) enqueueSnackbar(<Translate id="translate_plugin_error_message" />);
    } finally {
      closeSnackbar(notice);
    }
  };
}

const Row = styled.div`
  max-width: 15rem;
  margin-left: auto;
  padding-top: 0.75rem;
`;

const Globe = styled(Glyph)`
  margin-right: 0.375rem;
`;
