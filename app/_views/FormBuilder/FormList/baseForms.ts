import type { Form } from 'app/vantor/hooks/forms/query/Form';

/** The forms that new ones start from. */
const defaultForms: [name: string, type: string][] = [
  ['Discussion', 'discussion'],
  ['Task', 'task'],
  ['Help Desk', 'help_desk'],
  ['Video', 'video'],
  ['Events', 'event'],
  ['Non RSVP Events', 'event_vo'],
  ['Training', 'training'],
  ['Policy', 'policy'],
];

type Named = Pick<Form, 'name' | 'type'>;

/** The first form of each default name and type, in the order of `forms`. */
export const baseFormsIn = <Listed extends Named>(forms: readonly Listed[]) =>
  forms.filter((form, index) => {
    const isSame = ({ name, type }: Named) => name === form.name && type === form.type;
    const isBase = defaultForms.some(([name, type]) => isSame({ name, type }));
    return isBase && forms.findIndex(isSame) === index;
  });
