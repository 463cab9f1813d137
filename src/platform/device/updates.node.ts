import { openOutside } from '@/platform/device/links';

type Update = { readonly isMandatory: boolean };

export const fake = { update: null as Update | null, synced: [] as Update[] };

export const checkForUpdate = async () => fake.update;
export const sync = async (update: Update) => void fake.synced.push(update);
export const openNewVersion = (storePage: string) => openOutside(storePage);
