import { MiniAppAdminLevel, MiniAppSecurityType } from 'app/types';

/** What an administrator has entered for a new cloud account. Lives as long as the dialog. */
export interface AccountForm {
  accountName: string;
  awsAccessKey: string;
  awsSecretKey: string;
  /** The cloud has accepted these keys. */
  verified: boolean;
  domains: string[];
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
  verified: false,
  domains: [],
  selectedDomain: '',
  accountSecurity: '',
  accountAdminLevel: '',
  miniAppSecurity: '',
  miniAppAdminLevel: '',
};

const { admin, group, user } = MiniAppSecurityType;
const { super: superAdmin, app, team, all } = MiniAppAdminLevel;

export const SecurityOptions = [admin, group, user];
export const AdminLevelOptions = [superAdmin, app, team, all];

/** The request that creates the account; undefined while something is missing. */
export function accountInput(form: AccountForm) {
  const { accountSecurity, accountAdminLevel, miniAppSecurity, miniAppAdminLevel } = form;
  const { awsAccessKey: access, awsSecretKey: secret, accountName: name } = form;
  const domain = form.selectedDomain;
  if (!access || !secret || !name || !domain) return;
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
