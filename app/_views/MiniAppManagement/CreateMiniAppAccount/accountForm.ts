import { MiniAppAdminLevel, MiniAppSecurityType } from 'app/types';

/** What an administrator has entered for a new cloud account. Lives as long as the dialog. */
export interface AccountForm {
  accountName: string;
  awsAccessKey: string;
  awsSecretKey: string;
  /** The keys that the cloud has accepted, and the domains that it found with them. */
  verification?: { access: string; secret: string; domains: string[] };
  selectedDomain: string;
  accountSecurity: MiniAppSecurityType | '';
  accountAdminLevel: MiniAppAdminLevel | '';
  miniAppSecurity: MiniAppSecurityType | '';
  miniAppAdminLevel: MiniAppAdminLevel | '';
}

export const emptyForm: AccountForm = {
  accountName: '',
  awsAccessKey: '',
  awsSecretKey: '',
  selectedDomain: '',
  accountSecurity: '',
  accountAdminLevel: '',
  miniAppSecurity: '',
  miniAppAdminLevel: '',
};

/** What may be stored on the device. */
export const withoutKeys = (form: AccountForm): AccountForm => ({
  ...form,
  awsAccessKey: '',
  awsSecretKey: '',
  verification: undefined,
});

const { admin, group, user } = MiniAppSecurityType;
const { super: superAdmin, app, team, all } = MiniAppAdminLevel;

export const SecurityOptions = [admin, group, user];
export const AdminLevelOptions = [superAdmin, app, team, all];

/** The domains to choose from; undefined until the cloud has accepted the keys as they are now. */
export function domainsOf({ awsAccessKey, awsSecretKey, verification }: AccountForm) {
  const isCurrent = verification?.access === awsAccessKey && verification.secret === awsSecretKey;
  return isCurrent ? verification.domains : undefined;
}

/** The request that creates the account; undefined while something is missing. */
export function accountInput(form: AccountForm) {
  const { accountSecurity, accountAdminLevel, miniAppSecurity, miniAppAdminLevel } = form;
  const { awsAccessKey: access, awsSecretKey: secret, accountName: name } = form;
  const domain = form.selectedDomain;
  if (!name || !domainsOf(form)?.includes(domain)) return;
  if (!accountSecurity || !accountAdminLevel || !miniAppSecurity || !miniAppAdminLevel) return;
  return {
    access,
    secret,
    name,
    domain,
    manageAccount: { type: accountSecurity, value: accountAdminLevel },
    manageApps: { type: miniAppSecurity, value: miniAppAdminLevel },
  };
}
