export const fake = {
  /** The pages of the opened wallets, the newest last. */
  pages: [] as string[],
  /** The links that a phone without the local service was asked to open, and whether it has apps for them. */
  links: [] as string[],
  hasApps: true,
};

export const canOpenApps = () => fake.hasApps;

export async function openWalletApp(link: string) {
  fake.links.push(link);
  return fake.hasApps;
}

export const showWalletPage = (url: string) => void fake.pages.push(url);
