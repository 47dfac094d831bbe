/*
 * Holds the written part of the demo's chats, as plain data without any logic that runs later. The
 * conversation seeds look up a script by the group's name or by the pair's usernames in the same
 * order as in their own list, so "jun ada" is found and "ada jun" would not be; a chat without a
 * script simply has no scripted lines. Each line then becomes one stored message. SHIFT_TALK is
 * not a script but a pool from which the long history of a chat draws its texts at random.
 */
import type { FileSeed } from './feed/seed';
import type { ImageSeed } from './images';

/** Author, minutes before now, and the message's HTML or its file. */
export type Line = [
  by: string,
  ago: number,
  message: string | { image: ImageSeed } | { file: FileSeed } | { video: string },
  more?: { edited?: true; deleted?: true },
];

/**
 * In minutes, because a line's age is in minutes; the audit log's constants of the same name count
 * seconds. Ages run backwards: subtracting makes a message later, adding makes it earlier. The
 * reply at "3 * DAY - 4" is 4,316 minutes old and so comes four minutes after the one at "3 *
 * DAY", which is 4,320 minutes old.
 */
const HOUR = 60;
/**
 * Within a script, ages must never rise from one line to the next, since messages are stored in
 * the order of the list and read marks take the last matching one. The generated history ends 2
 * days and 2 minutes ago, so a script that follows it has to start later than that, as "Early
 * shift" does at five hours.
 */
const DAY = 24 * HOUR;

/** By a group's name or a pair's usernames. A member has read a chat up to `READ_UNTIL`. */
export const SCRIPTS: Record<string, Line[]> = {
  'Saturday market': [
    ['siobhan', 3 * DAY, 'We have the corner pitch this week, next to the cheese. 🧀'],
    ['camila', 3 * DAY - 4, 'The good cheese or the loud cheese?'],
    ['siobhan', 3 * DAY - 5, 'The loud cheese.'],
    [
      'noor',
      DAY + 50,
      {
        file: {
          name: 'Price cards.pdf',
          heading: 'Price cards',
          lines: ['Tumbler, green: 14', 'Jug, amber: 38', 'Tea, 100 g: 7'],
        },
      },
    ],
    [
      'noor',
      DAY + 49,
      'Price cards. Please print them on the <strong>thick</strong> paper this time.',
    ],
    ['ana', DAY + 20, 'Printed &amp; cut. I only lost one to the guillotine.'],
    ['jun', 3 * HOUR, 'Twelve of these came out of the kiln this morning. Shall I bring them?'],
    ['jun', 3 * HOUR - 1, { image: ['green glass', 'panorama'] }],
    ['ada', 2 * HOUR, 'Bring eleven. I am buying one.'],
    [
      'siobhan',
      40,
      '<p>The plan:</p><ul><li>6:30 van at the shop</li><li>7:15 stall up</li><li>7:20 coffee</li></ul>',
      { edited: true },
    ],
    ['camila', 12, 'Could 7:20 come first?'],
    ['ana', 9, 'Seconded ☕'],
  ],
  'Early shift': [
    ['kwabena', 5 * HOUR, 'Morning. Furnace is at 1,140 and behaving.'],
    ['greta', 5 * HOUR - 6, 'Who has the small jacks?'],
    ['rasmus', 5 * HOUR - 8, 'Not me.'],
    ['rasmus', 5 * HOUR - 9, 'Me.'],
    ['jun', 4 * HOUR, { video: 'blowing' }],
    ['jun', 4 * HOUR - 1, 'For Rasmus: this is the turn I meant.'],
    ['oleksandr', 3 * HOUR, 'Extractor goes off for ten minutes at noon. Doors open, please.'],
  ],
  'Heating, round three': [
    ['marisol', 2 * DAY, 'The drying shed was at 9 degrees again this morning.'],
    [
      'oleksandr',
      2 * DAY - 30,
      'The boiler is fine. It is the thermostat that believes in summer.',
    ],
    [
      'tomasz',
      2 * DAY - 45,
      {
        file: {
          name: 'Shed readings.csv',
          rows: [
            ['Day', 'Shed', 'Thermostat'],
            ['Monday', 9, 21],
            ['Tuesday', 8, 22],
          ],
        },
      },
    ],
    ['tomasz', 2 * DAY - 46, 'Where exactly is it mounted?'],
    ['oleksandr', DAY, 'Above the kettle.'],
    ['ingrid', DAY - 10, 'So I can cancel the quote for the new boiler?'],
    ['ada', DAY - 15, 'Please. And let there be no round four.'],
  ],
  'jun kwabena': [
    ['kwabena', DAY + 90, 'Are the amber jugs yours, second shelf?'],
    ['jun', DAY + 85, 'Yes. Did they survive?'],
    ['kwabena', DAY + 84, 'Five of six. The sixth is now two very small jugs.'],
    ['kwabena', DAY + 83, { image: ['amber glass'] }],
    ['jun', DAY + 70, 'I will take five. Thank you for the slow cool.'],
    ['kwabena', 6, 'There is room in the kiln at three, if you want another go.'],
  ],
  'jun ada': [
    ['ada', 4 * DAY, 'A school class would like to watch you work on the 14th. Would you mind?'],
    ['jun', 4 * DAY - 25, 'How many?'],
    ['ada', 4 * DAY - 27, 'Sixty', { deleted: true }],
    ['ada', 4 * DAY - 28, 'Sixteen, and two teachers.'],
    ['jun', 4 * DAY - 30, 'Gladly. Closed shoes, and everyone stays behind the yellow line.'],
  ],
  'ada tomasz': [
    ['ada', 7 * HOUR, 'The printer says it is out of cyan. I am printing in black.'],
    ['tomasz', 7 * HOUR - 3, 'It knows. It does not care.'],
    ['tomasz', 25, 'Cyan is on your desk.'],
  ],
  'ada marisol': [
    ['marisol', 8 * HOUR, { image: ['tarn in fog'] }],
    ['marisol', 8 * HOUR - 1, 'No picking before ten. The gardens are in there somewhere.'],
    ['ada', 7 * HOUR, 'That goes in the calendar.'],
  ],
};

/** Minutes before now: later messages are unread, unless the member has replied to them. */
export const READ_UNTIL = 30;

/** What the early shift has been saying to each other for months. */
export const SHIFT_TALK = [
  'Furnace is up.',
  'Morning, all.',
  'The annealer is full until ten.',
  'Who moved the blocks?',
  'They are in the bucket, where they live.',
  'We are low on cobalt. Two more days, perhaps three if nobody gets ambitious.',
  'Kettle is on.',
  'Bench two is free.',
  'Ten minutes late, sheep on the road. 🐑',
  'Thanks!',
  'The shop asks for more tumblers. The green ones, and they say the same green as last time.',
  'I will take that.',
  'Mind the floor by the door, it is wet.',
  'Cullet has arrived.',
  'Done.',
  'Can somebody give me a hand with a handle?',
  'On my way.',
];
