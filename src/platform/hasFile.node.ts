/** A test's files lie in their addresses. */
export const hasFile = async (uri: string) => uri.startsWith('data:');
