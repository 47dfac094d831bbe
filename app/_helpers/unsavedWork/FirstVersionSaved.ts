import { PhraseError } from 'app/_translate/PhraseError';

/**
 * A form was corrected after a press that got no answer, but that press had created the record. Nothing
 * more was sent. `useEditedRecord` can go on with the record.
 */
export class FirstVersionSaved extends PhraseError {
  constructor(
    readonly recordId: number,
    /** Whether the next press sends what is in the form. */
    mayGoOn: boolean,
    /** How the press failed that created the record. Others may have sent nothing. */
    readonly failure: unknown,
  ) {
    super(mayGoOn ? 'first_version_saved_go_on' : 'first_version_saved');
  }
}
