import { escapeHTML } from '../demo/feed/markup';
import { maySeeAttachment } from '../posts/attachmentAccess';
import { memberOfQuery } from './memberOfQuery';
import { route } from './route';
import { Reply } from './send';

/** The package is untrusted and this page's URL has the session keys, hence the sandbox. */
const pageOf = (folderUrl: string, student: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Course</title>
<style>
  body { display: flex; flex-direction: column; margin: 0; height: 100vh; background: white }
  header { padding: 0.5rem 1rem; background: #eee; color: #333; font: 0.8rem system-ui }
  iframe { flex: 1; border: 0 }
</style>
<header>Taking part as ${escapeHTML(student)}</header>
<iframe sandbox title="Course" src="${folderUrl}index.html"></iframe>`;

export const courseRoutes = [
  // The student and the folder come from the store, whatever the query claims.
  route('GET /views?scorm_frame=1', (call) => {
    const { store, query } = call;
    const member = memberOfQuery(call);
    if (!member) return new Reply(401, { error: 'Please sign in' });

    const id = Number(query.get('courseId'));
    const folderUrl = store.attachments.get(id)?.typeSpecificProps.scormFolderUrl;
    if (typeof folderUrl !== 'string' || !maySeeAttachment(store, id, member)) {
      return new Reply(404, { error: 'No such course' });
    }
    return new Reply(200, pageOf(folderUrl, member.displayName), {
      'Content-Type': 'text/html; charset=utf-8',
      'Referrer-Policy': 'no-referrer',
    });
  }),
];
