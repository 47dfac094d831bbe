import { getWirecall } from 'app/_helpers/wirecall';

interface FailureReport {
  params: { username?: string; error: string };
}

/** Fire and forget: a lost report is harmless. */
function trackExternalLoginFailure(report: FailureReport) {
  getWirecall()
    .put('/failedSSOlogin/1/track.json', report)
    .catch(() => {});
}

/** Reports a failed sign-in to the server. */
export const useTrackExternalLoginFailure = () => ({ trackExternalLoginFailure });
