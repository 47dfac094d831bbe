import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useTranslate } from 'app/_translate';
import { SearchType } from 'app/types';
import { useCachedLazySearch } from 'app/vantor/hooks/search/query/useCachedLazySearch';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { useSettings } from 'lib/settings/SettingsContext';
import { stackingLevels, useTheme } from 'lib/styling';
import { useEffect, useRef } from 'react';
import type { Editor } from '../createEditor';
import { edit } from '../selection';
import { attachMenu, type SuggestionMenu } from './attachMenu';
import { codeCollection, getEmojiCollections, getSearchCollection } from './collections';
import { liftCodeBlock } from './liftCodeBlock';
import { memberMenuItemTemplate } from './MemberSuggestion';
import { hashtagMenuItemTemplate, hashtagSelectTemplate, mentionSelectTemplate } from './templates';

/** What is picked brings its own space. One that the text already had there would be a second. */
function dropSecondSpace() {
  const caret = getSelection()?.getRangeAt(0);
  const next = caret?.startContainer.childNodes[caret.startOffset];
  if (next instanceof Text && /^[ \u00a0]/.test(next.data)) next.deleteData(0, 1);
}

interface AutoCompleteOptions {
  /** Absent until the editor is ready. */
  editor?: Editor;
  onMentionSelect?: (member: SearchEntity) => void;
  onHashtagSelect?: (hashtag: SearchEntity) => void;
  disableAutoComplete?: boolean;
  /** Limits the member search. */
  roomId?: number | null;
}

/** Suggests emoji, code blocks, hashtags and members while the user types. Returns the menu's ref. */
export function useAutoComplete(options: AutoCompleteOptions) {
  const { editor, disableAutoComplete, roomId } = options;
  const { settings } = useSettings();
  const latest = useLatest({ ...options, settings });
  const label = useTranslate({ id: 'suggestions' });
  const { cachedSearch: cachedUserSearch } = useCachedLazySearch({
    type: SearchType.user,
    roomId: roomId ?? undefined,
  });
  const { cachedSearch: cachedHashtagSearch } = useCachedLazySearch({ type: SearchType.hashtag });
  const menuRef = useRef<SuggestionMenu>(null);

  const theme = useTheme();
  useEffect(() => {
    const { style } = document.documentElement;
    style.setProperty('--suggestion-level', String(stackingLevels.editorSuggestions));
    style.setProperty('--suggestion-color', theme.color.white);
    style.setProperty('--suggestion-background', theme.color.neutral[600]);
    style.setProperty('--suggestion-highlight', theme.color.neutral[500]);
  }, [theme]);

  useEffect(() => {
    if (!editor || disableAutoComplete) return;
    const hashtags = getSearchCollection({
      trigger: '#',
      search: cachedHashtagSearch,
      toSuggestion: (hashtag) => ({
        row: () => hashtagMenuItemTemplate(hashtag),
        pick() {
          latest.current.onHashtagSelect?.(hashtag);
          return hashtagSelectTemplate(hashtag);
        },
      }),
    });
    const members = getSearchCollection({
      trigger: '@',
      search: cachedUserSearch,
      toSuggestion: (member) => ({
        row: () => memberMenuItemTemplate({ member, settings: latest.current.settings }),
        pick() {
          latest.current.onMentionSelect?.(member);
          return mentionSelectTemplate(member);
        },
      }),
    });
    const menu = attachMenu(editor.editor, {
      label,
      collections: [...getEmojiCollections(), codeCollection, hashtags, members],
      onInserted() {
        // Before `edit`, which makes an undo step of what has changed by then.
        dropSecondSpace();
        edit(editor, () => liftCodeBlock(editor.editor));
      },
    });
    menuRef.current = menu;
    return () => {
      menuRef.current = null;
      hashtags.cancel();
      members.cancel();
      menu.detach();
    };
  }, [editor, disableAutoComplete, cachedUserSearch, cachedHashtagSearch, label, latest]);

  return menuRef;
}
