import { AnalyticsTarget } from '@/model/app/analytics';
import type { MarketingCard } from '@/model/app/contentCard';
import { askVendor, hasVendors } from './askVendor';
import { callVendor } from './callVendor';

const { BRAZE } = AnalyticsTarget;

/** The cards that the marketing service has for this customer; none in a build without it. */
export const readContentCards = async () => (hasVendors() ? askVendor<readonly MarketingCard[]>('content-cards') : []);

export const logContentCardImpression = (cardId: string) => callVendor(BRAZE, 'logContentCardImpression', cardId);
export const logContentCardClicked = (cardId: string) => callVendor(BRAZE, 'logContentCardClicked', cardId);

/** Lets campaigns depend on the customer's position. */
export const startLocationTracking = () => callVendor(BRAZE, 'requestLocationInitialization');
