import { fireEvent, screen } from '@testing-library/react';
import {
  PluginSettingsContextProvider,
  usePluginSettings,
} from 'app/plugins/PluginSettings/PluginSettingsContext';
import { renderAs, signInAs } from 'app/testing/renderAs';
import { GET_PLUGINS } from 'app/vantor/gql/src/plugins/query/getPlugins';
import { expect, test } from 'vitest';
import { BuilderContent } from './BuilderContent';
import { SidebarLinks } from './SidebarLinks';

function FirstBlock() {
  const block = usePluginSettings<'HomePage'>().options.content?.[0];
  const { links, position } = block?.props ?? {};
  const Block = links ? SidebarLinks : BuilderContent;
  return (
    <>
      {block && <Block {...block.props} blockId={block.id} />}
      <output>
        {links
          ? `${position}: ${links.map(({ id }) => id).join(', ')}`
          : block?.props?.htmlTemplate}
      </output>
    </>
  );
}
const settings = (options: unknown) => (
  <PluginSettingsContextProvider defaultOptions={options}>
    <FirstBlock />
  </PluginSettingsContextProvider>
);
const storedBlock = async () => (await screen.findByRole('status')).textContent;

const greeting = { type: 'text', values: { text: 'Hi {{displayName}}' } };
const designOf = (...contents: object[]) => ({ body: { rows: [{ columns: [{ contents }] }] } });

test.each([
  ['exports a design with its tags', designOf(greeting), 'Hi {{displayName}}', 'Hi Ada'],
  ['keeps HTML that has no design', null, 'Old page', 'Old page'],
  ['keeps HTML with unknown blocks', designOf(greeting, { type: 'video' }), 'Old page', 'Old page'],
])('opening the settings %s', async (_, designTemplate, stored, shown) => {
  const props = { designTemplate, htmlTemplate: 'Old page' };
  await renderAs('ada', settings({ content: [{ id: 'a', type: 'builderContent', props }] }));
  expect(await storedBlock()).toContain(stored);
  expect(document.querySelector('iframe')?.srcdoc).toContain(shown);
});

test("opening the demo's home page changes nothing", async () => {
  const { client, render } = await signInAs('aroha');
  const { data } = await client.query({ query: GET_PLUGINS });
  const options = data?.getPlugins.find(({ type }) => type === 'HomePage')?.typeSpecificProps;
  render(settings(options));
  expect(options).toHaveProperty('content.0.props.htmlTemplate', await storedBlock());
});

test('an edited design has what a colleague has added to it meanwhile', async () => {
  const text = (id: string) => ({ id, type: 'text', values: { text: `The ${id}` } });
  const optionsWith = (...contents: object[]) => {
    const designTemplate = {
      body: { rows: [{ id: 'row', columns: [{ id: 'column', contents }] }] },
    };
    return { content: [{ id: 'a', type: 'builderContent', props: { designTemplate } }] };
  };
  const { rerender } = await renderAs('ada', settings(optionsWith(text('kettle'))));
  fireEvent.click(await screen.findByRole('button', { name: 'Edit' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Heading' }, { timeout: 5000 }));
  rerender(settings(optionsWith(text('kettle'), text('teapot'))));
  fireEvent.click(screen.getByRole('button', { name: 'Done' }));
  expect(await storedBlock()).toMatch(/The kettle.*<h\d.*The teapot/s);
});

test('links that are being arranged have what a colleague has added to them meanwhile', async () => {
  const optionsWith = (...ids: string[]) => {
    const links = ids.map((id) => ({ t: 'link', id }));
    return { content: [{ id: 'a', type: 'sidebarLinks', props: { links } }] };
  };
  const { rerender } = await renderAs('ada', settings(optionsWith('calendar')));
  fireEvent.click(await screen.findByRole('button', { name: 'Edit' }));
  fireEvent.mouseDown(screen.getByRole('combobox'));
  fireEvent.click(screen.getByRole('option', { name: 'Center' }));
  rerender(settings(optionsWith('calendar', 'tasks')));
  fireEvent.click(screen.getByRole('button', { name: 'Done' }));
  expect(await storedBlock()).toBe('center: calendar, tasks');
});
