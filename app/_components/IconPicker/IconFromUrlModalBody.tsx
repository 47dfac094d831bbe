/*
 * Collects an image URL in a dialog, with a preview before it is accepted. Input that contains a
 * link becomes the candidate; the candidate drives the preview, the submit button and the warning
 * about unsaved work.
 */
import { Input } from 'app/_components/FormElements/Input';
import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import {
  Action,
  Actions,
  CancelAction,
  QuestionBody,
} from 'app/_components/Modals/modalBodies/actions';
import { DialogForm } from 'app/_components/Modals/modalBodies/DialogForm';
import { useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { findLinks } from 'lib/storedHTML/findLinks';
import { styled } from 'lib/styling';
import { useState } from 'react';

interface IconFromUrlProps {
  onSelect: (url: string) => void;
  closeModal: () => void;
}

/** Asks for an icon's URL and previews the last text that held one. */
export default function IconFromUrlModalBody({ onSelect, closeModal }: IconFromUrlProps) {
  const { translate } = useTranslation();
  // Holds the field's whole text as of the last input with a link. Clearing the field or breaking
  // the link afterwards doesn't reset it, so it can differ from what the field shows.
  const [candidate, setCandidate] = useState('');
  useUnsavedWork(candidate !== '');
  // The button that calls this exists just while there is a candidate, so an empty string isn't
  // reported.
  const select = () => {
    onSelect(candidate);
    closeModal();
  };
  return (
    <QuestionBody>
      <DialogForm>
        <Input
          autoFocus
          label={translate('icon_url_paste')}
          onChange={({ target }) => findLinks(target.value).length && setCandidate(target.value)}
        />
        {candidate && (
          <Preview>
            <IconImageSvgPreview src={candidate} size={256} />
          </Preview>
        )}
        <Actions>
          <CancelAction onClick={closeModal} />
          {candidate && <Action type="submit" text={<Translate id="use_it" />} onClick={select} />}
        </Actions>
      </DialogForm>
    </QuestionBody>
  );
}

const Preview = styled.div`
  display: grid;
  place-items: center;
  margin-top: 1rem;
`;
