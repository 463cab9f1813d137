import { connectDevice } from '@/app/connectDevice';
import { createStore } from '@/app/store';
import { tellWhoUsesTheApp } from '@/app/tellWhoUsesTheApp';
import { findBestAvailableLanguage, setLanguage } from '@/i18n/translate';
import { getLanguages } from '@/platform/locale';
import { setupNetworkLogger } from '@/platform/networkLogger';
import { startFacebook } from '@/platform/vendors/analytics';
import { selectUser } from '@/store/account/auth';

// The texts come in a file of their own: the toolkit learns to fetch such files here, before its views do it.
require('expo/src/async-require');

type AppStore = Awaited<ReturnType<typeof createStore>>;

/** In a browser `/?kit` opens the kit's catalogue in place of the app. */
export const isCatalogue = globalThis.location?.search === '?kit';

let store: AppStore | undefined;

/** The store, as soon as views can be drawn out of it. */
export const getStore = () => store;

/** All of the start that needs no views: a browser does it while they are still on their way. */
export const starting = start();

async function start() {
  void setupNetworkLogger();
  startFacebook();
  const texts = setLanguage(findBestAvailableLanguage(getLanguages()));
  const created = await createStore();
  tellWhoUsesTheApp(selectUser(created.getState()));
  if (!isCatalogue) connectDevice(created);
  await texts;
  store = created;
  return store;
}
