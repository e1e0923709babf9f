import { openSocket, type Socket } from '@/device/socket';

const pause = 2_000;
const mostFailures = 5;
/** On a weak signal a connection may need a minute to open. One that takes longer is given up. */
const longestOpening = 90_000;

interface ConnectionEvents {
  onOpen: () => void;
  onText: (text: string) => void;
  /** Hears of each connection that was lost, and of each attempt that failed. */
  onLoss: () => void;
}

/** One connection at a time, which is opened anew when it is lost, until that has failed too often in a row. */
export function keepConnection(url: string, { onOpen, onText, onLoss }: ConnectionEvents) {
  let socket: Socket | undefined;
  let isOpen = false;
  let failures = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let waiting: ((isOpen: boolean) => void)[] = [];

  const tellWaiting = () => {
    for (const tell of waiting) tell(isOpen);
    waiting = [];
  };

  const drop = () => {
    clearTimeout(timer);
    socket?.close();
    socket = undefined;
    isOpen = false;
  };

  const lose = () => {
    drop();
    failures++;
    if (failures < mostFailures) timer = setTimeout(reconnectWebSocket, pause);
    tellWaiting();
    onLoss();
  };

  const reconnectWebSocket = () => {
    drop();
    timer = setTimeout(lose, longestOpening);
    socket = openSocket(url, {
      onOpen() {
        clearTimeout(timer);
        failures = 0;
        isOpen = true;
        tellWaiting();
        onOpen();
      },
      onMessage: onText,
      onClose: lose,
    });
  };

  return {
    /** Connects at once if there is no connection, also after too many failures. Resolves to whether there is one. */
    async connect(): Promise<boolean> {
      if (isOpen) return true;
      failures = 0;
      if (!socket) reconnectWebSocket();
      return new Promise((resolve) => waiting.push(resolve));
    },
    /**
     * Opens another connection in place of one that may be dead, or that may still bring answers to an earlier
     * conversation.
     */
    renew() {
      failures = 0;
      reconnectWebSocket();
    },
    send: (text: string) => socket?.send(text),
    end() {
      drop();
      tellWaiting();
    },
  };
}
