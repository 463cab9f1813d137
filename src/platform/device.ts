import * as Application from 'expo-application';
import { Platform } from 'react-native';

/** Tells this phone from others; empty when it doesn't say. */
export const getDeviceUniqueId = async () => (Platform.OS === 'ios' ? await Application.getIosIdForVendorAsync() : Application.getAndroidId()) ?? '';
