import { expect, test, vi } from 'vitest';
import { announceTitles } from './announce';

test('a screen that takes a moment to load is announced once, by its own title', async () => {
  const attachShadow = vi.spyOn(Element.prototype, 'attachShadow');
  // Beside what is there: the styles of other tests belong to modules that stay loaded.
  document.head.insertAdjacentHTML('afterbegin', '<title data-fallback>Acme</title>');
  const stop = announceTitles();
  const region = attachShadow.mock.results[0]?.value;
  const open = async (name: string) => {
    const title = document.createElement('title');
    title.textContent = name;
    document.head.prepend(title);
    await vi.waitFor(() => expect(region.textContent).toContain(name));
    return title;
  };

  const calendar = await open('Calendar');
  calendar.remove();
  // The observer reports in a microtask.
  await Promise.resolve();
  await open('Tasks');
  // A post that has taken the focus was announced by its name.
  document.body.innerHTML =
    '<div tabindex="-1" aria-labelledby="title"><b id="title">Soup</b></div>';
  document.querySelector('div')?.focus();
  document.title = 'Soup';
  await Promise.resolve();
  expect(region.textContent).toBe('CalendarTasks');
  document.body.innerHTML = '';
  stop();
  for (const title of document.head.querySelectorAll('title')) title.remove();
});
