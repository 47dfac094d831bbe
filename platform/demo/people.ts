/*
 * Holds the demo's cast as compact rows and expands them into objects with named fields. A row's
 * position stands for the member's id, and its username is what other demo code passes to idOf, so
 * both work as references from outside. The place names are shared with the code that creates
 * profit centers.
 */
import type { Member } from '../store/members';
import type { Look } from './portrait';

export interface Person {
  firstName: string;
  /**
   * May be empty, as in the row of wulandari, so a full name cannot count on two parts.
   */
  lastName: string;
  /** Also the password and the handle. */
  username: string;
  job: string;
  /**
   * Usually one of PLACES, but any text is allowed: noor has a studio that is not in the list.
   */
  place: string;
  /** Without a look, the member has no avatar. */
  look?: Look;
  /**
   * Member fields that set this person apart, such as adminLevel, disabled, external or language.
   * Most rows have none.
   */
  more?: Partial<Member>;
}

/**
 * The rows and PLACES share these constants, so a place is renamed in one spot and cannot be
 * spelled in two ways.
 */
const OFFICE = 'Lakeside office';
const GARDENS = 'Upper gardens';
const GLASSWORKS = 'Glassworks';
const TOWN = 'Town shop';
const HARBOUR = 'Harbour shop';
const DISPATCH = 'Dispatch';

/**
 * seedPostPlugins creates one profit center for each place and segment, so another place here adds
 * seven of them.
 */
export const PLACES = [OFFICE, GARDENS, GLASSWORKS, TOWN, HARBOUR, DISPATCH];

/**
 * The first five entries are first name, last name, username, job and place. All are plain
 * strings, so the compiler does not notice when two are swapped. A row with extra member fields
 * but no look needs undefined in the sixth slot, as appsupport has. Ids also appear inside the
 * rows: priya manages members 1 and 3, which are ada and marisol when counting from 1, and a row
 * inserted above them would shift that.
 */
type Row = [string, string, string, string, string, Look?, Partial<Member>?];

/** In the order of their ids; new people go to the end. */
const ROWS: Row[] = [
  [
    'Ada',
    'Okonkwo-Lindqvist',
    'ada',
    'Managing director',
    OFFICE,
    ['bun', 4, '#1F1A17'],
    { adminLevel: 'super' },
  ],
  [
    'Tomasz',
    'Bielak',
    'tomasz',
    'Head of IT',
    OFFICE,
    ['side', 0, '#8A5A33', 'beard'],
    { adminLevel: 'app' },
  ],
  [
    'Marisol',
    'Ibarra',
    'marisol',
    'Garden manager',
    GARDENS,
    ['long', 2, '#3A2418'],
    { adminLevel: 'team' },
  ],
  ['Jun', 'Hoshino', 'jun', 'Glassblower', GLASSWORKS, ['cropped', 1, '#1B1B1F']],
  [
    'Priya',
    'Raghunathan',
    'priya',
    'Head of people',
    OFFICE,
    ['long', 3, '#17120F'],
    { adminLevel: 'app', managedMemberIds: [1, 3] },
  ],
  [
    'Platform',
    'Support',
    'appsupport',
    'Platform support',
    OFFICE,
    undefined,
    { adminLevel: 'super' },
  ],
  [
    'Ingrid',
    'Vestergaard',
    'ingrid',
    'Accountant',
    OFFICE,
    ['bob', 0, '#D9B36C'],
    { authType: 'saml20sp', syncUser: true },
  ],
  ['Callum', 'Reid', 'callum', 'Former shop assistant', TOWN, undefined, { disabled: true }],
  [
    'Noor',
    'van der Wiel',
    'noor',
    'Label designer',
    'Studio Wiel',
    ['scarf', 1, '#8A4766'],
    { external: true },
  ],
  [
    'Hanna',
    'Brückner',
    'hanna',
    'Export sales',
    OFFICE,
    ['bob', 0, '#7B4A2B'],
    { language: 'de-DE' },
  ],
  [
    'Maximiliana-Theodosia',
    'Papadimitrakopoulou-Hatzigeorgiou',
    'maxi',
    'Quality and food safety officer',
    GARDENS,
    ['curly', 1, '#4A2F20'],
  ],
  ['Bo', 'Li', 'bo', 'Packer', DISPATCH],
  ['Kwabena', 'Asante', 'kwabena', 'Kiln master', GLASSWORKS, ['bald', 5, '#1B1512', 'beard']],
  ['Siobhán', "O'Dea", 'siobhan', 'Shop manager', TOWN, ['curly', 0, '#B4532A']],
  ['ليلى', 'حداد', 'layla', 'Tea taster', GARDENS, ['scarf', 2, '#4B5A8C']],
  ['Mateus', 'Figueiredo', 'mateus', 'Driver', DISPATCH, ['cropped', 3, '#2A1C14', 'beard']],
  ['Wulandari', '', 'wulandari', 'Herb gardener', GARDENS, ['long', 2, '#1F1714']],
  ['Oleksandr', 'Kovalenko', 'oleksandr', 'Maintenance', GLASSWORKS, ['cropped', 0, '#6B4A2F']],
  ['Aroha', 'Tamihana', 'aroha', 'Shop manager', HARBOUR, ['long', 3, '#201611']],
  ['Étienne', 'Marchetti', 'etienne', 'Baker', HARBOUR, ['side', 1, '#2E211A']],
  ['Fatoumata', 'Diallo', 'fatou', 'Warehouse lead', DISPATCH, ['scarf', 5, '#C28A2B']],
  [
    'Rasmus',
    'Ærø Sørensen',
    'rasmus',
    'Apprentice glassblower',
    GLASSWORKS,
    ['side', 0, '#E0C080'],
  ],
  ['Yael', 'Ben-Ami', 'yael', 'Web shop', OFFICE, ['curly', 1, '#5A3A24']],
  ['Dmitri', 'Petrosyan', 'dmitri', 'Beekeeper', GARDENS, ['bald', 1, '#8F8A86', 'beard']],
  [
    'Thandiwe',
    'Mokoena',
    'thandi',
    'Communications',
    OFFICE,
    ['cropped', 4, '#171210'],
    { adminLevel: 'team' },
  ],
  ['Niall', 'Macpherson', 'niall', 'Head gardener', GARDENS, ['side', 0, '#A14E24', 'beard']],
  ['雪梅', '王', 'xuemei', 'Tea buyer', OFFICE, ['bob', 1, '#16151A']],
  ['Camila', 'Quispe Mamani', 'camila', 'Shop assistant', TOWN, ['long', 3, '#1A1411']],
  ['Arvid', 'Lund', 'arvid', 'Apprentice gardener', GARDENS],
  ['Zeynep', 'Yıldırım', 'zeynep', 'Shop assistant', HARBOUR, ['bun', 1, '#3B261B']],
  ['Samuel', 'Adeyemi', 'samuel', 'Shift lead', DISPATCH, ['cropped', 5, '#15110F']],
  [
    'Greta',
    'Zuckschwerdt',
    'greta',
    'Glass engraver',
    GLASSWORKS,
    ['bun', 0, '#B9B4AE'],
    { language: 'de-DE' },
  ],
  ['Tevita', 'Fonua', 'tevita', 'Driver', DISPATCH, ['curly', 4, '#1C1512', 'beard']],
  ['Ana', 'Kralj', 'ana', 'Shop assistant', TOWN],
  ['Ibrahim', 'Al-Masri', 'ibrahim', 'Payroll', OFFICE, ['side', 2, '#201814', 'beard']],
  ['Lerato', 'Nkosi', 'lerato', 'Apprentice, web shop', OFFICE, ['curly', 4, '#2A1A14']],
  ['Jacek', 'Wójcik', 'jacek', 'Furnace technician', GLASSWORKS],
  ['Min-seo', 'Park', 'minseo', 'Photographer', OFFICE, ['bob', 1, '#2B2024']],
  ['Eilidh', 'Sinclair', 'eilidh', 'Beekeeper', GARDENS, ['long', 0, '#9A5B32']],
  ['Vikram', 'Sethi', 'vikram', 'Shop assistant', HARBOUR, ['side', 3, '#14100E']],
  [
    'Lucía',
    'Arrieta',
    'lucia',
    'Health and safety',
    OFFICE,
    undefined,
    { authType: 'saml20sp', syncUser: true },
  ],
  ['Ousmane', 'Ba', 'ousmane', 'Night packer', DISPATCH, ['bald', 5, '#15110F']],
];

/**
 * The names in this pattern have to follow the order of Row. Mapping keeps the order of the rows,
 * on which the ids depend. A row of five entries, like that of bo, ends up with look and more
 * undefined.
 */
export const PEOPLE: Person[] = ROWS.map(
  ([firstName, lastName, username, job, place, look, more]) => ({
    firstName,
    lastName,
    username,
    job,
    place,
    look,
    more,
  }),
);
