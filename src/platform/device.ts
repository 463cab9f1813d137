import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

/** Tells this phone from others; empty when it doesn't say. */
export const getDeviceUniqueId = async () => (Platform.OS === 'ios' ? await Application.getIosIdForVendorAsync() : Application.getAndroidId()) ?? '';

export const system = { name: Platform.OS === 'ios' ? 'iOS' : 'Android', version: Device.osVersion ?? '' };
