import type { FromPushService, PushMessage, ToPushService } from '../../src/platform/push/types.ts';
import type { Fields } from './modules.ts';

type Emit = (event: string, data: unknown) => void;

/** React Native's requests and sockets. What the app's build calls its service is the one at `service`. */
export function connect(service: string, emit: Emit) {
  const sockets = new Map<number, WebSocket>();
  const found = (url: string) => url.replace('localhost:8080', new URL(service).host);
  const request = async (method: string, url: string, id: number, headers: [string, string][], body?: string) => {
    const reply = await fetch(found(url), { method, headers, body });
    emit('didReceiveNetworkResponse', [id, reply.status, Object.fromEntries(reply.headers), url]);
    emit('didReceiveNetworkData', [id, await reply.text()]);
    emit('didCompleteNetworkResponse', [id, null, false]);
  };
  return {
    close: () => sockets.forEach((socket) => socket.close()),
    modules: {
      Networking: {
        sendRequest: (...[method, url, id, headers, data]: [string, string, number, [string, string][], Fields]) =>
          void request(method, url, id, headers, data.string as string | undefined),
      },
      WebSocketModule: {
        connect: (url: string, protocols: string[] | null, _options: unknown, id: number) => {
          const socket = new WebSocket(found(url), protocols ?? []);
          socket.binaryType = 'arraybuffer';
          socket.onopen = () => emit('websocketOpen', { id, protocol: socket.protocol });
          socket.onmessage = ({ data }: MessageEvent<string | ArrayBuffer>) =>
            emit('websocketMessage', {
              id,
              ...(typeof data === 'string'
                ? { type: 'text', data }
                : { type: 'binary', data: Buffer.from(data).toString('base64') }),
            });
          socket.onclose = ({ code, reason }) => emit('websocketClosed', { id, code, reason });
          sockets.set(id, socket);
        },
        send: (data: string, id: number) => sockets.get(id)?.send(data),
        sendBinary: (data: string, id: number) => sockets.get(id)?.send(Buffer.from(data, 'base64')),
        close: (_code: number, _reason: string, id: number) => sockets.get(id)?.close(),
      },
    },
  };
}

/** Hears the pushes for whoever registers this token. Returns what ends that. */
export function listenToPushes(service: string, token: string, receive: (message: PushMessage) => void): () => void {
  const socket = new WebSocket(`${service.replace('http', 'ws')}/push`);
  socket.onopen = () => socket.send(JSON.stringify({ type: 'listen', token } satisfies ToPushService));
  socket.onmessage = ({ data }) => {
    const event = JSON.parse(String(data)) as FromPushService;
    if (event.type === 'message') receive(event.message);
  };
  return () => socket.close();
}
