/** In tests files are `data:` addresses. */
export const hasFile = async (uri: string) => uri.startsWith('data:');
