import { type KnownPost, mentionsOf } from 'app/vantor/hooks/posts/KnownPost';
import { getSearchUserEntity } from 'app/vantor/hooks/search/searchEntities';
import { decodeHTML } from 'lib/decodeHTML';
import { fieldKinds } from '../fieldTypes/fieldKinds';
import { plainValue } from '../fieldTypes/valueRules';
import { savedForm, savedValue } from './savedValue';
import type { ChangedContent, Picks, PostEditorState } from './types';

interface WrittenPost {
  state: PostEditorState;
  saved: KnownPost | null;
  /** The form of both drafts. Without it only texts are taken over, which any form may have. */
  form?: PostEditorState['form'];
}

/** What a new draft takes over from one that can't be continued: saved values and later changes. */
export function carriedContent({ state, saved, form }: WrittenPost): ChangedContent {
  const values = Object.entries(savedForm(saved)).flatMap(([name, { value }]) => {
    const type = form?.fields.find((field) => field.name === name)?.type;
    if (!type && typeof value !== 'string') return [];
    const { asSent } = (type && fieldKinds[type]?.value) || plainValue;
    return [[name, { value: asSent(value) }]];
  });
  const { title, tags, mentions, attachments, coverAttachmentId } = state.content ?? {};
  return {
    title: title ?? decodeHTML(saved?.content?.title ?? ''),
    form: { ...Object.fromEntries(values), ...state.content?.form },
    tags: tags ?? (saved?.content?.tags ?? []).join(','),
    mentions:
      mentions ??
      mentionsOf(saved)
        .map(({ user_id }) => user_id)
        .join(','),
    // They include the images of the text.
    attachments: attachments ?? saved?.content?.attachments ?? [],
    coverAttachmentId,
  };
}

/** What pickers show for that: the content has only ids. */
export function carriedPicks({ state, saved, form }: WrittenPost): Picks {
  const picks = (form?.fields ?? []).flatMap(({ name, type }) => {
    const entries = fieldKinds[type]?.value.entriesOf?.(savedValue(saved, name));
    return entries ? [[name, entries]] : [];
  });
  const mentions = mentionsOf(saved).map(({ user_id: id, alias }) =>
    getSearchUserEntity({ id, alias }),
  );
  return { '@mentions': mentions, ...Object.fromEntries(picks), ...state.picks };
}
