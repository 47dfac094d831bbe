import { getWirecall } from 'app/_helpers/wirecall';

interface FailureReport {
  params: { username?: string; error: string };
}

/** Nobody waits for the report, and a lost one changes nothing. */
function trackExternalLoginFailure(report: FailureReport) {
  getWirecall()
    .put('/failedSSOlogin/1/track.json', report)
    .catch(() => {});
}

/** Tells the server why somebody could not sign in. */
export const useTrackExternalLoginFailure = () => ({ trackExternalLoginFailure });
