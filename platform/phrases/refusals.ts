/** Why something that a member entered is refused, by its English wording. */
const inGerman = {
  'A badge needs a name': 'Ein Abzeichen braucht einen Namen',
  'A chat needs a name': 'Ein Chat braucht einen Namen',
  'A collection needs a name': 'Eine Sammlung braucht einen Namen',
  'A data set needs a name': 'Ein Datensatz braucht einen Namen',
  'A direct message needs another member': 'Eine Direktnachricht braucht noch ein Mitglied',
  'A folder needs a form': 'Ein Ordner braucht ein Formular',
  'A folder needs a name': 'Ein Ordner braucht einen Namen',
  'A form needs a name': 'Ein Formular braucht einen Namen',
  'A group needs a name': 'Eine Gruppe braucht einen Namen',
  'A member needs a name': 'Ein Mitglied braucht einen Namen',
  'A new field needs a type and a name': 'Ein neues Feld braucht einen Typ und einen Namen',
  'A newsletter needs a room': 'Ein Newsletter braucht einen Raum',
  'A newsletter needs a subject': 'Ein Newsletter braucht einen Betreff',
  'A room needs a folder': 'Ein Raum braucht einen Ordner',
  'A room needs a name': 'Ein Raum braucht einen Namen',
  'A saved search needs a name': 'Eine gespeicherte Suche braucht einen Namen',
  'A sign-in server needs a name': 'Ein Anmeldeserver braucht einen Namen',
  'A sign-in server needs a type': 'Wähle die Art des Anmeldeservers',
  'A sync group needs a sync': 'Eine Gruppe dieses Typs braucht einen Abgleich',
  'A template needs a name': 'Eine Vorlage braucht einen Namen',
  'An account needs a name and one of its own domains':
    'Ein Konto braucht einen Namen und eine eigene Domain',
  'Auto-archive needs a whole number of days, from 1 up':
    'Für das automatische Archivieren ist eine ganze Zahl von Tagen nötig, mindestens 1',
  'Badge not found': 'Dieses Abzeichen gibt es nicht mehr',
  'Group not found': 'Diese Gruppe gibt es nicht mehr',
  'Newsletter not found': 'Diesen Newsletter gibt es nicht mehr',
  'Not a help desk': 'Das ist kein Helpdesk',
  'That address is already in use': 'Diese Adresse wird schon verwendet',
  'This form is in use': 'Dieses Formular wird verwendet',
  'Two fields have the same name': 'Zwei Felder haben denselben Namen',
  'Unknown visibility': 'Unbekannte Sichtbarkeit',
};

/** Refusals that name what they are about. */
const withValues: [english: RegExp, german: string][] = [
  [
    /^“(.+)” is neither a member nor an email address$/,
    '„$1“ ist weder ein Mitglied noch eine E-Mail-Adresse',
  ],
  [/^No member has the address (.+)$/, 'Kein Mitglied hat die Adresse $1'],
  [
    /^You cannot invite people to the group “(.+)”$/,
    'Du kannst niemanden in die Gruppe „$1“ einladen',
  ],
  [/^(.+) has this role through the group “(.+)”$/, '$1 hat diese Rolle durch die Gruppe „$2“'],
  [/^"(.+)" can't be awarded by hand$/, '„$1“ wird nicht von Hand verliehen'],
  [/^"(.+)" is not a regular expression$/, '„$1“ ist kein regulärer Ausdruck'],
  [
    /^Line (\d+) has a quote in the wrong place$/,
    'In Zeile $1 steht ein Anführungszeichen an der falschen Stelle',
  ],
];

export type Refusal = keyof typeof inGerman;

/** What can lack a name. */
export type Named = Refusal extends infer Text
  ? Text extends `A ${infer What} needs a name`
    ? What
    : never
  : never;

const isRefusal = (message: string): message is Refusal => Object.hasOwn(inGerman, message);

/** A refusal in the member's language. Other errors, and other languages, stay English. */
export function inLanguage(message: string, language: string | null): string {
  if (!language?.startsWith('de')) return message;
  if (isRefusal(message)) return inGerman[message];
  const [english, german] = withValues.find(([pattern]) => pattern.test(message)) ?? [];
  return english && german ? message.replace(english, german) : message;
}
