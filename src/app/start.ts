// First, because React takes `setImmediate` from it when it loads.
import '@/platform/screen/yieldToUser';
import { connectDevice } from '@/app/connectDevice';
import { createStore } from '@/app/store';
import { tellWhoUsesTheApp } from '@/app/tellWhoUsesTheApp';
import { findBestAvailableLanguage, setLanguage } from '@/i18n/translate';
import { getLanguages } from '@/platform/device/locale';
import { setupNetworkLogger } from '@/platform/network/networkLogger';
import { startFacebook } from '@/platform/vendors/analytics';
import { selectUser } from '@/store/account/auth';

// The texts are in a file of their own. This lets the toolkit load such files before the views would set that up.
require('expo/src/async-require');

type AppStore = Awaited<ReturnType<typeof createStore>>;

/** In a browser `/?kit` opens the kit's catalogue in place of the app. */
export const isCatalogue = globalThis.location?.search === '?kit';

let store: AppStore | undefined;

/** The store, once `starting` has ended. */
export const getStore = () => store;

/** The part of the start that needs no views: a browser runs it while they are still loading. */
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
