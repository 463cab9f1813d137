type LinkData = {
  readonly deep_link_value?: string;
  readonly hostUserId?: string | null;
  readonly groupCartId?: string | null;
  readonly isShared?: boolean | string | null;
};

/** The link to a shared group cart, completed with the parameters that were sent beside it. */
export function selectGroupOrderDeepLinkValue({ deep_link_value: link = '', hostUserId = '', groupCartId = '', isShared = false }: LinkData) {
  if (hostUserId === null || groupCartId === null || isShared === null) return link;
  const missing = Object.entries({ hostUserId, groupCartId, isShared }).filter(([name]) => !link.includes(`${name}=`));
  return link + missing.map(([name, value]) => `&${name}=${encodeURIComponent(String(value))}`).join('');
}
