import { differenceInDays } from 'date-fns/differenceInDays';
import { cacheHelper } from '~/client/cacheHelper';
import { GET_INSTALL_DATE, GET_LAST_REVIEW_DATE } from '~/client/localState';
import { storeReview } from '~/platform/storeReview';

const installDate = () => cacheHelper.readQuery(GET_INSTALL_DATE)?.installDate;
const lastReviewDate = () => cacheHelper.readQuery(GET_LAST_REVIEW_DATE)?.lastReviewDate;

const wholeDaysSince = (date: string | undefined, now: Date) =>
  date ? differenceInDays(now, date) : Infinity;

async function setInitialInstallDate() {
  if (!installDate()) cacheHelper.writeQuery(GET_INSTALL_DATE, { installDate: new Date().toISOString() });
}

/** Asks for a review, but not in the customer's first week, and at most once a month. */
async function requestReview() {
  const now = new Date();
  if (wholeDaysSince(installDate(), now) <= 7 || wholeDaysSince(lastReviewDate(), now) <= 30) return;
  try {
    if (!(await storeReview.isAvailable())) return;
    await storeReview.request();
    cacheHelper.writeQuery(GET_LAST_REVIEW_DATE, { lastReviewDate: now.toISOString() });
  } catch {
    // the app asks again on the next occasion
  }
}

const appReview = { setInitialInstallDate, requestReview };

export const useAppReview = () => appReview;
