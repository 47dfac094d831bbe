import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { isEmpty } from '../messageText';

/** What was written for one input and hasn't been delivered. All texts are HTML. */
export class UnsentText {
  /** What the input starts with when it is shown again. */
  draft = '';
  /** Refused messages that wait for the input to be free, oldest first. */
  readonly refused: string[] = [];
  /** Set while the input is on screen. */
  private restoreInInput?: () => void;

  open(restoreInInput: () => void) {
    this.restoreInInput = restoreInInput;
  }

  close(draft: string) {
    this.restoreInInput = undefined;
    this.draft = isEmpty(draft) ? '' : draft;
    this.restore();
  }

  /** Puts the oldest refused message back, if the input or its draft is empty. */
  restore() {
    if (this.restoreInInput) this.restoreInInput();
    else this.draft ||= this.refused.shift() ?? '';
  }
}

const byRoom = new Map<number, UnsentText>();
onSessionChange(() => byRoom.clear());

/** A chat's unsent text outlives its composer, since a refusal may come after the member has left. */
export function unsentTextIn(roomId: number) {
  const unsent = byRoom.get(roomId) ?? new UnsentText();
  byRoom.set(roomId, unsent);
  return unsent;
}
