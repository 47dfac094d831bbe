import { getMainDomain, getSessionKey, getSharedKey } from 'app/_helpers/auth/utils';

interface Course {
  id: number;
  folderUrl?: string;
  student: { id: number; displayName?: string | null; alias?: string | null };
}

/** A member's course URL. It is on our own server, so it may carry the session keys. */
export function scormCourseUrl({ id, folderUrl = '', student }: Course): string {
  const values = {
    courseId: id,
    studentName: student.displayName || student.alias,
    studentId: student.id,
    courseDirectory: folderUrl,
    shared_key: getSharedKey(),
    session_key: getSessionKey(),
  };
  const query = Object.entries(values).map(
    ([name, value]) => `&${name}=${encodeURIComponent(String(value || ''))}`,
  );
  return `${getMainDomain()}/views?scorm_frame=1${query.join('')}`;
}
