import { File } from 'expo-file-system';

/** Whether a file still lies where it was picked: a phone clears such places now and then. */
export const hasFile = async (uri: string) => new File(uri).exists;
