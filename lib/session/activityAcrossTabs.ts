import { memberOfTab } from './keys';

/** One object both sends and listens, so that a tab doesn't hear itself. */
const channel = new BroadcastChannel('activity');

/** Tells the member's other tabs that they are active in this one. */
export const announceActivity = () => channel.postMessage(memberOfTab());

/** Calls `listener` when this tab's member is active in another tab. Returns the unsubscribe. */
export function onActivityElsewhere(listener: () => void) {
  const receive = ({ data }: MessageEvent<ReturnType<typeof memberOfTab>>) => {
    if (data && data === memberOfTab()) listener();
  };
  channel.addEventListener('message', receive);
  return () => channel.removeEventListener('message', receive);
}

let lastHeard = 0;
onActivityElsewhere(() => {
  lastHeard = Date.now();
});

/** For code that loads too late to listen itself. */
export const wasActiveElsewhereSince = (time: number) => lastHeard >= time;
