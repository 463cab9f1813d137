import type { MqttClient } from 'mqtt';
import { apiHostConfig } from '@/platform/apiHost';
import { getUniqueString } from '@/utils/uniqueString';

type Listener = {
  readonly onOpen: () => void;
  readonly onMessage: (text: string) => void;
  readonly onError: (from: 'createClient' | 'messageListener', message: string) => void;
};

const RECONNECT_AFTER = 2000;

/** Encrypted, except for a local service without TLS. */
const getAddress = () => `${apiHostConfig.host.replace(/^http/, 'ws')}/rider-feed`;

/** Listens to news about a rider until the returned function is called. A lost connection is opened again by itself. */
export function followRider(topic: string, { onOpen, onMessage, onError }: Listener) {
  let client: MqttClient | undefined;
  let isLeft = false;

  async function open() {
    const { connect } = await import('mqtt');
    if (isLeft) return;
    client = connect(getAddress(), {
      clientId: `paho${getUniqueString().slice(0, 5)}${Date.now()}`,
      reconnectPeriod: RECONNECT_AFTER,
      resubscribe: false,
    });
    client.on('connect', () => {
      client?.subscribe(topic, { qos: 2 }, (error) => error && onError('messageListener', error.message));
      onOpen();
    });
    client.on('message', (_, payload) => onMessage(payload.toString()));
    client.on('error', ({ message }) => onError('messageListener', message));
  }

  open().catch((error) => onError('createClient', String(error)));
  return () => {
    isLeft = true;
    client?.end(true);
  };
}
