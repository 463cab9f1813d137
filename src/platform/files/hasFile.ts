import { File } from 'expo-file-system';

/** Whether a picked file still exists: phones delete such temporary files now and then. */
export const hasFile = async (uri: string) => new File(uri).exists;
