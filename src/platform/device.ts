import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { isIOS } from '@/utils/system';

/** Tells this phone from others; empty when it doesn't say. */
export const getDeviceUniqueId = async () => (isIOS ? await Application.getIosIdForVendorAsync() : Application.getAndroidId()) ?? '';

export const system = { name: isIOS ? 'iOS' : 'Android', version: Device.osVersion ?? '' };
