/*
 * Adds old posts to the folder that uses the policy form and records an answer from each member of
 * its room. The folder, the room and its members have to exist first.
 */
import { DAY, secondsNow } from '../clock';
import { found } from '../guards';
import type { Store } from '../store';
import { newPost } from '../store/posts';
import { FORMS } from './forms';
import { idOf } from './rooms';

const POLICIES = [
  [
    400,
    'When the fire bell rings',
    'Leave everything, the tea included, and meet at the boathouse.',
  ],
  [250, 'Lifting tea chests', 'A full chest takes two people or one trolley.'],
] as const;

/** Old safety rules that everybody has accepted. They sort below the feed's posts. */
export function seedPolicies(store: Store): void {
  const rules = found(
    store.folders.find(({ formId }) => formId === FORMS.policy),
    'Folder',
  );
  const { memberIds } = found(store.rooms.get(rules.roomId), 'Room');
  // The age doubles as the sort position: 400 days gives -400, which places that rule below the
  // one at -250.
  for (const [daysAgo, title, text] of POLICIES) {
    const { id } = store.posts.add(
      newPost({
        roomId: rules.roomId,
        folderId: rules.id,
        formId: rules.formId,
        authorId: idOf('lucia'),
        title,
        form: { text: { name: 'text', value: `<p>${text}</p>` } },
        status: 'published',
        publishedAs: -daysAgo,
        createdTimestamp: secondsNow() - daysAgo * DAY,
      }),
    );
    // Members are read once, at seeding, so someone who joins the room later has no answer here.
    store.answers.set(id, new Map([...memberIds].map((memberId) => [memberId, 1])));
  }
}
