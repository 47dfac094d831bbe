import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { uuid as newUuid } from 'app/_helpers/uuid';
import { isEmpty } from '../messageText';

/** The server may have the message even so. It takes each `uuid` only once. */
interface Refused {
  html: string;
  uuid: string;
}

/** What was written for one input and hasn't been delivered. All texts are HTML. */
export class UnsentText {
  /** What the input starts with when it is shown again. */
  draft = '';
  /** Refused messages that wait for the input to be free, oldest first. */
  readonly refused: Refused[] = [];
  /** The refused message that is in the input or the draft, as long as nobody changes it. */
  private restored?: Refused;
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
    else this.draft ||= this.takeRefused();
  }

  takeRefused() {
    this.restored = this.refused.shift();
    return this.restored?.html ?? '';
  }

  /** Call it when the member changes the text: it is another message now. */
  changed() {
    this.restored = undefined;
  }

  uuidFor(html: string) {
    const { restored } = this;
    this.restored = undefined;
    return restored?.html === html ? restored.uuid : newUuid();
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
