import type { AnalyticsTarget, EventProperties } from '@/model/app/analytics';
import { share } from '@/platform/device/share';
import type { ShareOptions } from '@/platform/device/shareOptions';
import { downloadPicture } from '@/platform/files/download';
import { sendAllAnalyzeEvent } from '@/platform/vendors/analytics';
import { shareOnFacebook } from '@/platform/vendors/facebookShare';
import type { UserData } from './pageData';

type Connection = {
  /** Sends a text to the page, if it is still from this origin. */
  readonly post: (text: string, origin: string) => void;
  readonly getUserData: () => UserData;
  /** Closes the page's screen. */
  readonly close: () => void;
};

/** The page and the app call each other's functions by name; the answer has the same id. */
type Call = { readonly id?: number; readonly call?: string; readonly values?: readonly never[] };

type SocialShare = ShareOptions & { readonly imageUrl?: string; readonly imageUrls?: readonly string[] };
type AnalyzeEvent = { readonly types: readonly AnalyticsTarget[]; readonly eventName: string; readonly props?: EventProperties };

/** The functions that the service's own pages can call in the app, and the other way round. */
export class WebViewBridge {
  private readonly functions: ReadonlyMap<string, (...values: never[]) => unknown>;

  constructor(private readonly connection: Connection) {
    this.functions = new Map(
      Object.entries({
        onSocialShare,
        onShareFacebook: shareOnFacebook,
        onClose: connection.close,
        getUserData: connection.getUserData,
        sendAnalyzeEvent,
      }),
    );
  }

  /** Runs a call from a page of the service, and sends the answer to that page. */
  async onMessageListener(text: string, url: string) {
    const { id, call, values = [] } = parse(text);
    if (!call) return;
    try {
      const run = this.functions.get(call);
      if (!run) throw new Error(`The app knows no "${call}".`);
      this.post({ id, result: await run(...values) }, url);
    } catch (error) {
      this.post({ id, error: String(error) }, url);
    }
  }

  /** Tells a page of the service which customer is signed in. */
  onLoginStatusChanged(url: string) {
    this.post({ call: 'onLoginStatusChanged', values: [this.connection.getUserData()] }, url);
  }

  private post(message: object, url: string) {
    this.connection.post(JSON.stringify(message), new URL(url).origin);
  }
}

/** Pages also send other texts, for example a payment's result as a single word. */
function parse(text: string): Call {
  try {
    return JSON.parse(text);
  } catch {
    return {};
  }
}

async function onSocialShare(options?: SocialShare) {
  if (!options) return undefined;
  const { imageUrl, imageUrls } = options;
  try {
    if (imageUrl) return await share({ ...options, url: await downloadPicture(imageUrl) });
    if (Array.isArray(imageUrls)) return await share({ ...options, urls: await Promise.all(imageUrls.map(downloadPicture)) });
    return await share(options);
  } catch {
    return false;
  }
}

function sendAnalyzeEvent(event?: AnalyzeEvent) {
  if (event?.types) sendAllAnalyzeEvent(event.types, event.eventName, event.props);
}
