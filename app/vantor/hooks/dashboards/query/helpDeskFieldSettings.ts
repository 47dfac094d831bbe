import { fieldChoices } from 'app/_helpers/fieldChoices';
import type { FormField } from 'app/vantor/hooks/forms/query/Form';
import type { Room } from 'app/vantor/hooks/rooms/query/Room';

export const DEFAULT_HELP_DESK_FIELDS = ['ticket_status', 'urgency'];

/** The names of the fields that a room's administrators have chosen. */
export const chosenHelpDeskFields = ({ typeSpecificProps }: Partial<Room>) =>
  typeSpecificProps?.dashboards?.find(({ key }) => key === 'helpdesk')?.customSettings
    ?.customHelpDeskDashboardFields;

export interface HelpDeskField {
  name: string;
  label: string;
  default: boolean;
  options: string[];
}

type Field = Pick<FormField, 'name' | 'type' | 'values'> & {
  label?: { post?: string | null } | null;
};

function helpDeskField({ name, label, values }: Field): HelpDeskField {
  const all = fieldChoices(values).map((choice) => choice.label);
  return {
    name,
    label: label?.post ?? '',
    default: DEFAULT_HELP_DESK_FIELDS.includes(name),
    options: all.filter((value) => (name === 'ticket_status' ? value !== 'Closed' : value)),
  };
}

/** The dropdown fields that a help desk can count, and the chosen ones among them. */
export function helpDeskFieldSettings(
  forms: readonly { fields?: readonly Field[] }[],
  chosenNames: readonly string[] = DEFAULT_HELP_DESK_FIELDS,
) {
  const availableOptions = forms
    .flatMap(({ fields = [] }) => fields.filter(({ type }) => type === 'dropdown'))
    .filter((field, index, all) => all.findIndex(({ name }) => name === field.name) === index)
    .map(helpDeskField);
  const chosen = chosenNames.flatMap(
    (name) => availableOptions.find((field) => field.name === name) ?? [],
  );
  return {
    availableOptions,
    customHelpDeskDashboardFields: chosen.map(({ name }) => name),
    customHelpDeskDashboardFieldsMap: new Map(chosen.map((field) => [field.name, field])),
    hasUnknownNames: chosen.length < chosenNames.length,
  };
}

export type HelpDeskFieldSettings = ReturnType<typeof helpDeskFieldSettings>;
