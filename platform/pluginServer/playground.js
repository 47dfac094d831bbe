/**
 * Sends hand-edited JSON messages to the window that opened or embeds the page, and lists what
 * comes back. An example button fills the field, a submit parses its text and posts the result,
 * and replies from that same window go to the top of the list. The visitor's name is fetched last,
 * so the form already works while that request is pending.
 */
const app = window.opener ?? window.parent;
const field = document.querySelector('#message');
const element = (tag, properties) => Object.assign(document.createElement(tag), properties);

const examples = {
  'Ask for the device': { action: 'getDeviceInfo', plugin: 'playground' },
  'Store a value': { action: 'setItem', namespaceId: 'playground', name: 'tea', value: 'Nettle' },
  'Read it back': { action: 'getItem', namespaceId: 'playground', name: 'tea' },
  'Open a post': { action: 'openModalPost', value: 1 },
  'Write a message': {
    action: 'privateMessages.loadInMember',
    sendingTo: [{ user_id: 1, display_user_name: 'Ada Okonkwo-Lindqvist' }],
    title: 'Tea at four?',
    body: '<p>The kettle is on.</p>',
  },
  'Go to a room': { action: 'changeUrl', url: '/rooms/1' },
  'Set the hash': { action: 'changeHash', value: 'nettle' },
  'Hide the search': { action: 'headerUpdate', hide: [{ selector: '#searchIcon' }] },
  'Show the search': { action: 'headerUpdate', show: [{ selector: '#searchIcon' }] },
  'Open a tab': { action: 'bridgeway.InAppBrowser.open', href: origin, addAuthParams: true },
  'Open a file': {
    action: 'openSystemFile',
    arraybuffer: 'Steep for five minutes.',
    type: 'text/plain',
    file_name: 'nettle.txt',
  },
};

function show(message) {
  field.value = JSON.stringify(message, null, 2);
  // Setting the value from a script fires no input event, so an earlier parse error is cleared
  // here too. It would otherwise keep the form from submitting.
  field.setCustomValidity('');
}

for (const [textContent, message] of Object.entries(examples)) {
  const button = element('button', { type: 'button', textContent, onclick: () => show(message) });
  document.querySelector('#examples').append(button);
}
show(Object.values(examples)[0]);

field.addEventListener('input', () => field.setCustomValidity(''));
field.form.addEventListener('submit', (event) => {
  event.preventDefault();
  try {
    const message = JSON.parse(field.value);
    // JSON has no bytes, so the example holds the file as text.
    if (message?.arraybuffer) {
      message.arraybuffer = new TextEncoder().encode(message.arraybuffer).buffer;
    }
    app.postMessage(message, '*');
  } catch (error) {
    field.setCustomValidity(error.message);
    field.reportValidity();
  }
});

addEventListener('message', ({ source, data }) => {
  // Opened on its own, the page is its own parent, and its posted messages would come back looking
  // like replies.
  if (source !== app || app === window) return;
  document.querySelector('#replies').prepend(element('pre', { textContent: JSON.stringify(data) }));
});

/**
 * The page's query is passed on because its shared key identifies the visitor.
 */
const { name } = await (await fetch(`/visitor.json${location.search}`)).json();
document.querySelector('#greeting').textContent = `Hello, ${name ?? 'stranger'}.`;
