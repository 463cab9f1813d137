import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { isIOS } from '@/utils/system';

/** The id of this phone; empty if the phone doesn't reveal it. */
export const getDeviceUniqueId = async () => (isIOS ? await Application.getIosIdForVendorAsync() : Application.getAndroidId()) ?? '';

export const system = { name: isIOS ? 'iOS' : 'Android', version: Device.osVersion ?? '' };
