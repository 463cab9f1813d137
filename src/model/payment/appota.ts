export const APPOTA_ANDROID_STORE_LINK = 'https://play.google.com/store/search?q=Appota%20E-wallet&c=apps';
export const APPOTA_IOS_STORE_LINK = 'https://apps.apple.com/vn/search?term=Appota%20E-wallet';
