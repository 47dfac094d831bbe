import { DAY, secondsNow } from '../clock';
import type { Store } from '../store';
import { choicesOf } from '../store/choices';
import { memberOf } from './members';

/** With everybody in `PEOPLE`. */
const ORGANISATION_SIZE = 250;
/** Every so many growers has not signed in yet, has a phone, or wants no emails. */
const ABSENT = 9;
const WITH_PHONE = 2;
const WITHOUT_EMAILS = 7;

// Different lengths without a common factor, so that no full name occurs twice.
const FIRST_NAMES =
  'Tilda Gethin Beatriz Oskar Nerys Fergus Ilse Rhodri Paloma Emrys Signe Hector Wilma Tobias Olwen Ruben Petra Gwilym Solveig Bruno Cerys Edgar Mirjam Tomos Sigrid Victor Elspeth Rupert Florence Hugo Bronwen Felix Winifred Otto Megan Ernest Dilys Konrad Rosie Cuthbert Freya Ivor Odette Silvio Heledd Wilfred Perpetua Gregor Lowri Henrik Dorothy Piers';
const LAST_NAMES =
  'Thwaite Postlethwaite Birkett Fleming Tyson Dixon Hodgson Benson Braithwaite Storey Pritchard Fell Gilpin Rigg Holm Troughton Bowness Nicholson Relph Burrow Steele Wren Dodgson Routledge Kirkby Noble Tolson Musgrave Crosthwaite Pepper Grisedale Coulthard Wilson Jopson Huddleston Pennington Fisher Hewetson Tunstall Cooper Elleray Greenhow Robinson Mounsey Sewell Dent Wharton';
const JOBS = ['Tea grower', 'Herb grower', 'Picker', 'Market trader', 'Farm driver'];
const FARMS = ['Fellside farms', 'Low Wray farms', 'Market stalls'];

/**
 * The cooperative's growers make it an organisation of this many members, for paged lists and
 * searches. They are in "Lakeside news" only.
 */
export function seedGrowers(store: Store, size = ORGANISATION_SIZE): void {
  const firstNames = FIRST_NAMES.split(' ');
  const lastNames = LAST_NAMES.split(' ');
  const news = store.rooms.find(({ name }) => name === 'Lakeside news');
  const oneOf = (texts: string[], index: number) => texts[index % texts.length] ?? '';

  for (let id = store.members.all().length + 1; id <= size; id++) {
    const firstName = oneOf(firstNames, id);
    const lastName = oneOf(lastNames, id);
    const isNamesake = id > firstNames.length * lastNames.length;
    const username = `${firstName}.${lastName}${isNamesake ? id : ''}`.toLowerCase();
    const place = oneOf(FARMS, id);
    const job = oneOf(JOBS, id);
    store.members.add(memberOf(store, { firstName, lastName, username, job, place }, id));
    news?.memberIds.add(id);
    if (id % WITH_PHONE === 0) store.devices.set(`phone-${id}`, { memberId: id });
    if (id % WITHOUT_EMAILS === 0) choicesOf(store, id).notified.email = false;
    if (id % ABSENT) {
      const first = secondsNow() - (300 - (id % (ORGANISATION_SIZE + 1))) * DAY;
      store.sessions.activity.set(id, { first, last: first + (id % ABSENT) * DAY });
    }
  }
}
