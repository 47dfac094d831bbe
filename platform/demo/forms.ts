/*
 * Describes the demo's forms compactly and expands them into full store records. Short field
 * tuples, some shared or built by small helpers, go through a local `form` function, which derives
 * ids from the form's number and lets `fieldOf` fill in defaults. The fixed numbers in `FORMS` tie
 * it together, because form ids, field ids and folder rights all depend on them. Two reusable
 * field templates are added after the forms.
 */
import type { Store } from '../store';
import type { Form, FormField } from '../store/forms';
import { DATA_SETS } from './dataSets';

/** The forms that the demo organisation's posts are made from. */
export const FORMS = {
  profile: 1,
  privatePost: 2,
  discussion: 3,
  task: 4,
  event: 5,
  policy: 6,
  training: 7,
  helpDesk: 8,
  video: 9,
  recipe: 10,
  tasting: 11,
  announcedEvent: 12,
  singleTask: 20,
} as const;

export type FormName = keyof typeof FORMS;

/**
 * The last element overrides any default that `fieldOf` sets, including search settings, label and
 * security.
 */
type FieldSeed = [name: string, type: string, label: string, more?: Partial<FormField>];

const text: FieldSeed = ['text', 'textarea', 'Text'];
const required = { required: true };

/**
 * With one argument both settings get the same value: `searchedAs('string')` yields 'string'
 * twice, while dates need 'dateRange' with the rules 'range'.
 */
const searchedAs = (searchType: string, searchRules = searchType) => ({ searchType, searchRules });
/**
 * Spread into a field to switch off the search that its type would otherwise get.
 */
const unsearched = searchedAs('none');

/** How a field is searched by default, by its type. */
const SEARCH_BY_TYPE: Record<string, ReturnType<typeof searchedAs>> = {
  input: searchedAs('string'),
  input_long: searchedAs('inputRange', 'range'),
  input_double: searchedAs('inputRange', 'range'),
  date: searchedAs('dateRange', 'range'),
  event_datetime: searchedAs('dateRange', 'range'),
  checkbox: searchedAs('boolean', 'checkbox'),
  dropdown: searchedAs('dropdown'),
  dataset_select: searchedAs('dataset_select'),
  mention: searchedAs('mention', 'string'),
};

/**
 * Spells out the whole label because `fieldOf` replaces the label object rather than merging it,
 * and this one carries two extra texts. Anything in `more` is applied last, so passing `required`
 * leaves the label intact.
 */
const contact = (more?: Partial<FormField>): FieldSeed => {
  const input = 'Whom to ask';
  const label = {
    input,
    post: input,
    search: input,
    inputSearch: 'Member or room',
    buttonLabelLabel: 'Button text',
  };
  return ['contact', 'contact', input, { label, ...more }];
};

/** Each reader gives an answer of their own. */
const answer = (options: Record<string, unknown>): FieldSeed => [
  'viewer_input',
  'viewer_input',
  'Your answer',
  { options },
];

/**
 * The arrays run in parallel: value 0 is listed as 'Open' and value 1 as `listLabel`, while the
 * label beside the box is the same for both.
 */
const tick = (label: string, listLabel: string) =>
  answer({
    type: 'checkbox',
    values: [0, 1],
    label: [label, label],
    list_label: ['Open', listLabel],
  });

export function seedForms(store: Store): void {
  // Field ids are the form's number times 100 plus the position, so the task form (4) starts at
  // 400 and its due date is 401. Inserting or reordering fields therefore shifts the ids after
  // them, and a form must stay below 100 fields to keep clear of the next number. Folders are
  // allowed for numbers above 2, which excludes profiles and private posts.
  const form = (name: FormName, title: string, type: string, fields: FieldSeed[]): Form =>
    store.forms.add({
      id: FORMS[name],
      name: title,
      description: '',
      type,
      fields: fields.map((field, index) => fieldOf(field, FORMS[name] * 100 + index)),
      options: {
        disableHashtags: false,
        disableMentions: false,
        disableGlobalAttachments: false,
        titleLabel: 'Title',
      },
      canCreateFolder: FORMS[name] > FORMS.privatePost,
      searchable: true,
    });

  // The biography repeats its label in full because a textarea otherwise gets an empty `post`
  // label. Fields that spread `unsearched` have a type that would be searchable by default.
  form('profile', 'Profile', 'profile', [
    ['job_title', 'input', 'Job title'],
    ['location', 'input', 'Place of work'],
    ['phone', 'input', 'Phone'],
    ['about', 'input', 'About me'],
    ['mobile_number', 'input', 'Mobile', unsearched],
    [
      'biography',
      'textarea',
      'My story',
      { label: { input: 'My story', post: 'My story', search: 'My story' } },
    ],
    [
      'my_office',
      'dropdown',
      'Usually in',
      {
        values: ['Main house', 'Workshop', 'Out and about'],
        options: { blankOption: 1 },
        ...unsearched,
      },
    ],
    ['started', 'date', 'With us since', unsearched],
    ['stand_in', 'mention', 'When I am away, ask', { options: { groupMention: 1 }, ...unsearched }],
    [
      'favourite_teas',
      'dataset_select',
      'Favourite teas (article numbers)',
      { options: { data_set_id: DATA_SETS.teas }, ...unsearched },
    ],
    ['mentor', 'checkbox', 'Happy to mentor', unsearched],
    ['certificates', 'atoms', 'Certificates'],
    ['staff_number', 'input', 'Staff number', { security: 'owners_only', ...unsearched }],
    ['external_user', 'input', 'External member', unsearched],
  ]);
  // Clients prefill a private post's text under the name "body".
  form('privatePost', 'Private Post', 'discussion', [['body', 'textarea', 'Text']]);
  form('discussion', 'Discussion', 'discussion', [text]);
  // Shared by the task and chore forms. Each form gets field records and ids of its own, but
  // `fieldOf` copies shallowly, so the nested options objects passed to the store are the same
  // ones for both.
  const taskFields: FieldSeed[] = [
    text,
    ['due_date', 'date', 'Due'],
    ['assigned_to', 'mention', 'Assigned to', { options: { groupMention: 1 } }],
    [
      'priority',
      'dropdown',
      'Priority',
      { values: ['High', 'Medium', 'Low'], options: { default_value: 'Medium' } },
    ],
  ];
  // Progress is kept per reader here. `onlyEditable` holds the name of the mention field in
  // `taskFields`, so renaming that field means changing both.
  form('task', 'Task', 'task', [
    ...taskFields,
    answer({
      type: 'radio',
      values: ['Not Started', 'In progress', 'Completed'],
      defaultValue: 'Not Started',
      onlyEditable: 'assigned_to',
    }),
  ]);
  form('event', 'Events', 'event', [
    ['event_datetime', 'event_datetime', 'When', required],
    ['place', 'input', 'Where'],
    text,
    contact(),
    answer({
      type: 'radio',
      values: ['Attending', 'Not attending'],
      max_response_label: 'Places',
      require_approval: true,
      require_approval_label: 'Attendance needs approval',
    }),
  ]);
  // Same start as the event form, but without the contact and the attendance answer.
  form('announcedEvent', 'Non RSVP Events', 'event_vo', [
    ['event_datetime', 'event_datetime', 'When', required],
    ['place', 'input', 'Where'],
    text,
  ]);
  form('policy', 'Policy', 'policy', [
    text,
    ['documents', 'files', 'Documents'],
    ['questions', 'label', 'Anything unclear? Ask before you tick the box, not after.'],
    tick('I have read this', 'Acknowledged'),
  ]);
  form('training', 'Training', 'training', [
    text,
    ['alt_post_id', 'alt_post_id', 'Unique IDs'],
    ['prereq_ids', 'prereq_ids', 'To be completed first'],
    ['material', 'files', 'Material', { options: { allow_requirements: true } }],
    tick('I have completed this', 'Completed'),
  ]);
  form('helpDesk', 'Help Desk', 'help_desk', [
    [
      'urgency',
      'dropdown',
      'How urgent is it?',
      { values: ['When you have time', 'This week', 'Today'] },
    ],
    [
      'ticket_status',
      'dropdown',
      'How far is it?',
      { values: ['In progress', 'Waiting', 'Closed'], options: { allowInlineEditingBlocks: 1 } },
    ],
    text,
    [
      'about',
      'dropdown',
      'What is it about?',
      // An older form, whose choices are one encoded text.
      { values: 'Accounts,Computers,Network,Printers,Tills%2C%20scanners' },
    ],
    ['assignees', 'mention', 'Assigned to'],
  ]);
  form('video', 'Video', 'video', [
    ['video', 'video_private', 'Video', { ...required, options: { max: 1, show_embed: true } }],
    text,
  ]);
  form('recipe', 'Recipe', 'discussion', [
    ['servings', 'input_long', 'Cups', { validationRegex: '/[0-9]*/' }],
    [
      'cost',
      'input_double',
      'Cost of the ingredients',
      {
        options: { filter: 'commaNumber', prefix: '$' },
        validationRegex: '/(\\d*[.]?\\d{0,2}|^$)/',
      },
    ],
    ['caffeine_free', 'checkbox', 'Free of caffeine'],
    ['kettle', 'metadata', 'In the kettle'],
    text,
    ['pictures', 'images', 'Pictures'],
  ]);
  // The last two dropdowns override the search of their type: 'water' would get 'dropdown' but
  // ends up with 'radio', and 'snack' with 'checkbox'. `contact(required)` adds only the required
  // flag to the usual contact field.
  form('tasting', 'Tasting', 'discussion', [
    ['hint', 'label', 'Samples are weighed out <b>the day before</b>.'],
    ['day', 'date', 'Day', { ...required, options: { preventPastDateSelect: 1 } }],
    [
      'level',
      'dropdown',
      'Level',
      { values: ['Beginners', 'Shop staff', 'Buyers'], options: { default_value: 'Beginners' } },
    ],
    ['teas', 'dataset_select', 'Teas', { ...required, options: { data_set_id: DATA_SETS.teas } }],
    [
      'cost_centre',
      'dataset_select',
      'Cost centre',
      { options: { data_set_id: DATA_SETS.costCentres, limit: 1, orderByValue: true } },
    ],
    ['blind', 'checkbox', 'Blind tasting'],
    ['hosts', 'mention', 'Hosts', { options: { groupMention: 1 } }],
    ['brewing', 'metadata', 'Brewing'],
    contact(required),
    ['alt_post_id', 'alt_post_id', 'Unique IDs'],
    ['prereq_ids', 'prereq_ids', 'To be completed first'],
    text,
    ['sheets', 'atoms', 'Score sheets'],
    ['venue', 'input', 'Venue'],
    ['seats', 'input_long', 'Seats', { validationRegex: '/[0-9]*/' }],
    ['water', 'dropdown', 'Source', { values: ['Spring', 'Tap'], ...searchedAs('radio') }],
    [
      'snack',
      'dropdown',
      'Served with',
      { values: ['Bread', 'Fruit', 'Nothing'], ...searchedAs('checkbox') },
    ],
  ]);
  // Unlike the task form, the status is an ordinary dropdown field of the post, not an answer from
  // each reader.
  form('singleTask', 'Chore', 'task', [
    ...taskFields,
    [
      'done',
      'dropdown',
      'Status',
      {
        values: ['not started', 'in progress', 'done'],
        options: { default_value: 'not started', allowInlineEditingBlocks: 1 },
      },
    ],
  ]);

  // Template fields use the ids 1 and 2, which cannot clash with form fields, since those start at
  // 100.
  store.formFieldTemplates.add({
    ...fieldOf(['due_date', 'date', 'Due'], 1),
    templateName: 'Due date',
    templateDescription: '',
  });
  store.formFieldTemplates.add({
    ...fieldOf(['shop', 'dropdown', 'Shop', { values: ['Town shop', 'Harbour shop'] }], 2),
    templateName: 'Shop',
    templateDescription: 'Which of our shops it is about',
  });
}

/**
 * Later spreads win: general defaults first, then the search settings for the type, then the
 * field's own values. Types absent from the table, such as 'textarea' or 'files', are not
 * searched. The merge is shallow, so a given `options` or `label` replaces the default object
 * entirely.
 */
function fieldOf([name, type, label, more]: FieldSeed, id: number): FormField {
  return {
    id,
    name,
    type,
    label: { input: label, post: type === 'textarea' ? '' : label, search: label },
    options: {},
    values: [],
    required: false,
    security: 'all',
    ...(SEARCH_BY_TYPE[type] ?? searchedAs('none')),
    validationRegex: '',
    ...more,
  };
}
