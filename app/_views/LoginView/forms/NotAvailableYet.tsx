import { Translate } from 'app/_translate';
import { FormContainer } from '../frame/FormContainer';
import { FormDescription } from '../frame/FormDescription';
import { Link } from '../frame/Link';

/** Placeholder for the forms that are not built yet. */
export function NotAvailableYet() {
  return (
    <FormContainer>
      <FormDescription>
        <Translate id="page_not_available_yet" />
      </FormDescription>
      <Link to="/">
        <Translate id="return_to_login" />
      </Link>
    </FormContainer>
  );
}
