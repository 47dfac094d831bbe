/** An account that becomes a member once its employee claims it. */
export interface PreparedAccount {
  employeeId: string;
  firstName: string;
  lastName: string;
  /** MM/DD/YYYY. */
  dateOfBirth: string;
  email: string;
  phone: string;
  /** The rooms that they start in. */
  roomIds: number[];
}

/** An organisation, as the directory of the sign-in plugin lists it. */
export interface Site {
  app_name: string;
  domain_name: string;
}
