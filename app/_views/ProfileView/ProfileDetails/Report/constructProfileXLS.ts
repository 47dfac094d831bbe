import { dayjs } from 'app/_helpers/dayjs';
import type { ProfileReport } from 'app/vantor/hooks/rooms/query/useProfileReport';
import { TIMED_OUT } from 'lib/http';
import { inTime } from 'lib/missingScript';

const roomsColumns = ['RoomID', 'Room Name'];
const postsColumns = ['Event Name', 'Event Date', 'PostID', 'RoomID', 'RoomName', 'UniqueID'];

const parseRoomsData = (rooms: ProfileReport['sharedRooms']) =>
  rooms?.map(({ loop_id, name, loop_name }) => [loop_id, name ?? loop_name]) ?? [];

const parsePostsData = (events: ProfileReport['attendedEvents']) =>
  events?.map((event) => [
    event.title,
    event.start_datetime ? dayjs.unix(event.start_datetime).format('MM/DD/YYYY') : undefined,
    event.post_id,
    event.loop_id,
    event.loop_name,
    event.alt_post_id,
  ]) ?? [];

export const profileSheets = ({ sharedRooms, attendedEvents, completedCourses }: ProfileReport) => [
  { sheet: 'Shared Rooms', data: [roomsColumns, ...parseRoomsData(sharedRooms)] },
  { sheet: 'Attended Events', data: [postsColumns, ...parsePostsData(attendedEvents)] },
  { sheet: 'Completed Courses', data: [roomsColumns, ...parseRoomsData(completedCourses)] },
];

/** Saves the report as a workbook. The writer is loaded on demand. */
export async function constructProfileXLS(report: ProfileReport) {
  const writer = await inTime(import('write-excel-file/browser'), undefined);
  if (!writer) throw new Error(TIMED_OUT);
  await writer.default(profileSheets(report)).toFile('Profile_Report.xlsx');
}
