export const fake = {
  /** The pages of the wallets that were opened, the newest last. */
  pages: [] as string[],
  /** What a phone without the local service was asked to open, and whether it could. */
  links: [] as string[],
  hasApps: true,
};

export async function openWalletApp(link: string) {
  fake.links.push(link);
  return fake.hasApps;
}

export const showWalletPage = (url: string) => void fake.pages.push(url);
