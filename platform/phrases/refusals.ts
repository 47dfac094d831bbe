/** Why the platform refuses something, by its English wording. */
const inGerman = {
  'A badge needs a name': 'Ein Abzeichen braucht einen Namen',
  'A category cannot hold itself': 'Eine Kategorie kann sich nicht selbst enthalten',
  'A chat needs a name': 'Ein Chat braucht einen Namen',
  'A collection needs a name': 'Eine Sammlung braucht einen Namen',
  'A data set needs a name': 'Ein Datensatz braucht einen Namen',
  'A direct message needs another member': 'Eine Direktnachricht braucht noch ein Mitglied',
  'A folder needs a form': 'Ein Ordner braucht ein Formular',
  'A folder needs a name': 'Ein Ordner braucht einen Namen',
  'A form needs a name': 'Ein Formular braucht einen Namen',
  'A group needs a name': 'Eine Gruppe braucht einen Namen',
  'A member cannot get their own permissions': 'Niemand kann die eigenen Rechte übernehmen',
  'A member needs a name': 'Ein Mitglied braucht einen Namen',
  'A new field needs a type and a name': 'Ein neues Feld braucht einen Typ und einen Namen',
  'A newcomer would read the replies to the others':
    'Neue Empfänger würden die Antworten an die anderen lesen',
  'A newsletter needs a room': 'Ein Newsletter braucht einen Raum',
  'A newsletter needs a subject': 'Ein Newsletter braucht einen Betreff',
  'A picture may have up to 64 million pixels, or 200 million if it is a JPEG. Make it smaller, and upload it again.':
    'Ein Bild darf höchstens 64 Millionen Pixel haben, als JPEG 200 Millionen. Verkleinere es und lade es noch einmal hoch.',
  'A published private post stays private': 'Ein veröffentlichter privater Beitrag bleibt privat',
  'A room needs a folder': 'Ein Raum braucht einen Ordner',
  'A room needs a name': 'Ein Raum braucht einen Namen',
  'A saved search needs a name': 'Eine gespeicherte Suche braucht einen Namen',
  'A sign-in server needs a name': 'Ein Anmeldeserver braucht einen Namen',
  'A sign-in server needs a type': 'Wähle die Art des Anmeldeservers',
  'A sync group needs a sync': 'Eine Gruppe dieses Typs braucht einen Abgleich',
  'A template needs a name': 'Eine Vorlage braucht einen Namen',
  'A text is missing': 'Ein Text fehlt',
  'Add at least one recipient': 'Füge mindestens einen Empfänger hinzu',
  'Administrators only': 'Das dürfen nur Administratoren',
  'An account needs a name and one of its own domains':
    'Ein Konto braucht einen Namen und eine eigene Domain',
  'An alias has up to 50 letters, digits, dots, hyphens and underscores':
    'Ein Alias hat höchstens 50 Buchstaben, Ziffern, Punkte, Binde- und Unterstriche',
  'An animation may have up to 9 million pixels and 10,000 frames. Make it smaller or shorter, and upload it again.':
    'Eine Animation darf höchstens 9 Millionen Pixel und 10.000 Einzelbilder haben. Verkleinere oder kürze sie und lade sie noch einmal hoch.',
  'An entry needs a value': 'Ein Eintrag braucht einen Wert',
  'An organisation needs a super administrator':
    'Eine Organisation braucht einen Super-Administrator',
  'Another member has this alias': 'Ein anderes Mitglied hat diesen Alias',
  'At least one container must run': 'Mindestens ein Container muss laufen',
  'Auto-archive needs a whole number of days, from 1 up':
    'Für das automatische Archivieren ist eine ganze Zahl von Tagen nötig, mindestens 1',
  'Badge not found': 'Dieses Abzeichen gibt es nicht mehr',
  'By invitation only': 'Hier kommt man nur mit einer Einladung hinein',
  'Comments are closed': 'Hier kann nicht mehr kommentiert werden',
  'Comments are turned off in this room': 'In diesem Raum sind Kommentare ausgeschaltet',
  'External members cannot create rooms': 'Externe Mitglieder können keine Räume anlegen',
  'Group not found': 'Diese Gruppe gibt es nicht mehr',
  'It is too early or too late to answer': 'Jetzt kann nicht geantwortet werden',
  'Locked by administrators': 'Das haben die Administratoren festgelegt',
  'Members of the room only': 'Das dürfen nur Mitglieder des Raums',
  'Members only': 'Das dürfen nur Mitglieder',
  'Neither an email address nor a domain': 'Das ist weder eine E-Mail-Adresse noch eine Domain',
  'Newsletter not found': 'Diesen Newsletter gibt es nicht mehr',
  'No seats are left': 'Es sind keine Plätze mehr frei',
  'No such answer': 'Diese Antwort gibt es nicht',
  'Nobody can be added to a direct message': 'Zu einer Direktnachricht kann niemand hinzukommen',
  'Not a help desk': 'Das ist kein Helpdesk',
  'Not a member of the room': 'Das ist kein Mitglied des Raums',
  'Not an email address': 'Das ist keine E-Mail-Adresse',
  'Only an administrator can do this. Please follow the link in the email.':
    'Das können nur Administratoren. Folge bitte dem Link in der E-Mail.',
  'Only administrators may add pages with code of their own':
    'Nur Administratoren dürfen Seiten mit eigenem Code einfügen',
  'Only the members named in the post may answer':
    'Antworten dürfen nur die Mitglieder, die im Beitrag genannt sind',
  'Only the members of a local group can be changed':
    'Nur bei lokalen Gruppen lassen sich die Mitglieder ändern',
  'Only the post’s author and the room’s owners may move it to another room':
    'Nur wer den Beitrag geschrieben hat oder den Raum verwaltet, darf ihn in einen anderen Raum verschieben',
  'Only those who manage all of its rooms may change a newsletter':
    'Einen Newsletter ändern darf nur, wer alle seine Räume verwaltet',
  'Other posts have to be completed first': 'Schließe zuerst die anderen Beiträge ab',
  'Owners only': 'Das darf nur, wer den Raum verwaltet',
  'Required material is still to be seen': 'Sieh dir zuerst die Pflichtunterlagen an',
  'Room owners only': 'Das darf nur, wer den Raum verwaltet',
  'Super administrators only': 'Das dürfen nur Super-Administratoren',
  'Support staff only': 'Das darf nur der Support',
  'That address is already in use': 'Diese Adresse wird schon verwendet',
  'That is not an email address': 'Das ist keine E-Mail-Adresse',
  'The app is still being created': 'Die App wird noch angelegt',
  'The author only': 'Das darf nur, wer es geschrieben hat',
  'The banner must be an uploaded image': 'Das Banner muss ein hochgeladenes Bild sein',
  'The cloud refuses these keys': 'Die Cloud lehnt diese Schlüssel ab',
  'The comment is empty': 'Der Kommentar ist leer',
  'The deadline for this answer has passed': 'Die Frist für diese Antwort ist abgelaufen',
  'The file is not UTF-8 text': 'Die Datei ist kein Text in UTF-8',
  'The first line must name the columns, one of them "value"':
    'Die erste Zeile muss die Spalten nennen, eine davon „value“',
  'The message is empty': 'Die Nachricht ist leer',
  'The organisation chart is view-only': 'Das Organigramm lässt sich hier nicht ändern',
  'The primary address cannot be removed': 'Die Hauptadresse kann nicht entfernt werden',
  'The range ends before it starts': 'Der Zeitraum endet, bevor er beginnt',
  'The range is too long': 'Der Zeitraum ist zu lang',
  'The repeat rule of this event is not valid': 'Die Wiederholung dieses Termins ist nicht gültig',
  'The rule is incomplete': 'Die Regel ist nicht vollständig',
  'The series ends before it starts': 'Die Serie endet, bevor sie beginnt',
  'The support alias cannot be given or taken away':
    'Der Alias des Supports lässt sich weder vergeben noch entziehen',
  'This account has no email address': 'Dieses Konto hat keine E-Mail-Adresse',
  'This account is disabled': 'Dieses Konto ist deaktiviert',
  'This account is managed by a directory': 'Dieses Konto wird in einem Verzeichnis verwaltet',
  'This account signs in through an identity provider':
    'Dieses Konto meldet sich über einen Identitätsanbieter an',
  'This authentication server is locked': 'Dieser Anmeldeserver ist gesperrt',
  'This cannot be changed for a super administrator':
    'Bei Super-Administratoren lässt sich das nicht ändern',
  'This comment cannot be reported': 'Dieser Kommentar kann nicht gemeldet werden',
  'This comment has been deleted': 'Dieser Kommentar wurde gelöscht',
  'This comment is already published': 'Dieser Kommentar ist schon veröffentlicht',
  'This form is in use': 'Dieses Formular wird verwendet',
  'This language exists already': 'Diese Sprache gibt es schon',
  'This post has been deleted': 'Dieser Beitrag wurde gelöscht',
  'This post is not private': 'Dieser Beitrag ist nicht privat',
  'This post is not scheduled': 'Dieser Beitrag ist nicht geplant',
  'This room cannot be left': 'Diesen Raum kann man nicht verlassen',
  'This schedule is not valid': 'Dieser Zeitplan ist nicht gültig',
  'This sync is already running': 'Dieser Abgleich läuft schon',
  'This text is too long': 'Dieser Text ist zu lang',
  'Title is required': 'Der Titel fehlt',
  'Two columns have the same name': 'Zwei Spalten haben denselben Namen',
  'Two fields have the same name': 'Zwei Felder haben denselben Namen',
  'Unknown visibility': 'Unbekannte Sichtbarkeit',
  'Verify the address first': 'Bestätige zuerst die Adresse',
  'You cannot change an account that has more rights than yours':
    'Ein Konto mit mehr Rechten als deinem kannst du nicht ändern',
  'You cannot change the account of a higher administrator':
    'Das Konto eines höheren Administrators kannst du nicht ändern',
  'You cannot follow yourself': 'Dir selbst kannst du nicht folgen',
  'You cannot give this role': 'Diese Rolle kannst du nicht vergeben',
  'You have sent too many mails. Try again in an hour.':
    'Du hast zu viele E-Mails verschickt. Versuche es in einer Stunde noch einmal.',
  'You may not change this comment': 'Diesen Kommentar darfst du nicht ändern',
  'You may not change this post': 'Diesen Beitrag darfst du nicht ändern',
  'You may not feature this': 'Das darfst du nicht hervorheben',
  'You may not post in this room': 'In diesem Raum darfst du nichts schreiben',
};

/** Refusals that name what they are about. */
const withValues: [english: RegExp, german: string][] = [
  [
    /^“(.+)” is neither a member nor an email address$/,
    '„$1“ ist weder ein Mitglied noch eine E-Mail-Adresse',
  ],
  [/^No member has the address (.+)$/, 'Kein Mitglied hat die Adresse $1'],
  [/^A password needs at least (\d+) characters$/, 'Ein Passwort braucht mindestens $1 Zeichen'],
  [/^The value "(.+)" contains a comma$/, 'Der Wert „$1“ enthält ein Komma'],
  [
    /^The data set already has the value "(.+)"$/,
    'Den Wert „$1“ gibt es in diesem Datensatz schon',
  ],
  [
    /^The row "(.+)" has more cells than there are columns$/,
    'Die Zeile „$1“ hat mehr Zellen, als es Spalten gibt',
  ],
  [/^(.+) is required$/, '„$1“ fehlt'],
  [/^(.+) is not valid$/, '„$1“ ist nicht gültig'],
  [/^(.+) is above (.+) in the chart$/, '$1 steht im Organigramm über $2'],
  [/^You may not change "(.+)"$/, '„$1“ darfst du nicht ändern'],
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

/**
 * The English sentences themselves are the ids, so code that uses this type can only name a
 * refusal that has a German text in the table. Rewording a key changes the type, and the compiler
 * then points to typed uses of the old sentence. Refusals built from a pattern in withValues are
 * not included, because their text varies. Named is derived from these keys: "A badge needs a
 * name" contributes "badge", whereas "An account needs a name and one of its own domains"
 * contributes nothing, as it neither starts with "A " nor ends after "name".
 */
export type Refusal = keyof typeof inGerman;

/** What can lack a name. */
export type Named = Refusal extends infer Text
  ? Text extends `A ${infer What} needs a name`
    ? What
    : never
  : never;

/**
 * Tells whether a message is a key of the table, and narrows its type so that inLanguage can use
 * it as an index. The comparison is exact: another capital, an added full stop or a straight
 * apostrophe in place of the curly one in "Only the post’s author…" makes it fail, and the message
 * then stays English unless a pattern fits. Object.hasOwn looks at the table's own keys only, so a
 * message such as "constructor" is not mistaken for a refusal, as it would be with the "in"
 * operator, which also finds inherited names.
 */
const isRefusal = (message: string): message is Refusal => Object.hasOwn(inGerman, message);

/** A refusal in the member's language. Other errors, and other languages, stay English. */
export function inLanguage(message: string, language: string): string {
  // The prefix is enough, so "de", "de-DE" and "de-AT" share one German wording. The comparison is
  // case-sensitive: "DE" falls through to English, as does an empty language. English needs no
  // table of its own, since the message already is the English text and goes back untouched.
  // Another language would need its own counterparts to inGerman and withValues and a choice
  // between them here; adding its phrases to the phrase files would not translate refusals.
  if (!language.startsWith('de')) return message;
  // Whole sentences have to be tried before the patterns, because some fit both. "Title is
  // required" is in the table and gives "Der Titel fehlt", but it also matches the pattern for "…
  // is required", which would give "„Title“ fehlt" with the English word left inside. "This
  // schedule is not valid" and "The repeat rule of this event is not valid" would suffer likewise
  // from the pattern for "… is not valid". A fixed sentence can therefore be added to the table
  // even when a general pattern already covers it.
  if (isRefusal(message)) return inGerman[message];
  // The first matching pattern wins, so a narrow pattern must stand before a broader one that fits
  // the same text. All are anchored at both ends and have to cover the whole message. Each value
  // needs at least one character and, as a dot does not match a line break, has to be on one line;
  // otherwise the message stays English. The patterns carry no "g" flag, which matters because
  // they are shared between calls: with it, test would remember a position and could miss the next
  // match. The empty array leaves both names undefined when nothing fits.
  const [english, german] = withValues.find(([pattern]) => pattern.test(message)) ?? [];
  // As the pattern spans the whole message, replace swaps the entire sentence and fills $1 and $2
  // with the captured values. "A password needs at least 8 characters" captures "8" and becomes
  // "Ein Passwort braucht mindestens 8 Zeichen". The values are carried over as they are, so a
  // field called "Location" is still "Location" in the German sentence, and a dollar sign inside a
  // value is not expanded again. The numbers in the German text must correspond to the groups of
  // its pattern, though their order may differ. Without a match the message is returned unchanged.
  return english && german ? message.replace(english, german) : message;
}
