/**
 * Turns the query into a line about the requested page, shown only if the visitor lookup returns a
 * name.
 */
const query = new URLSearchParams(location.search);
const { name } = await (await fetch(`/visitor.json${location.search}`)).json();
const page = query.has('loop_id')
  ? `Analytics of room ${query.get('loop_id')}`
  : `${query.get('tab') ?? 'Preview'} page of post ${query.get('post_id')}`;

document.getElementById('request').textContent = name
  ? `${page}, for ${name}.`
  : 'You are not signed in.';
