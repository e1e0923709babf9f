export interface SocketEvents {
  onOpen: () => void;
  onMessage: (text: string) => void;
  /** Called when the connection has closed, or couldn't be opened. Nothing comes after it. */
  onClose: () => void;
}

export interface Socket {
  send: (text: string) => void;
  /** Ends it without a further event. */
  close: () => void;
}

/** A lasting connection that both sides can speak on; phones and browsers have the same. */
export function openSocket(url: string, { onOpen, onMessage, onClose }: SocketEvents): Socket {
  const socket = new WebSocket(url);
  socket.onopen = onOpen;
  socket.onmessage = ({ data }) => onMessage(String(data));
  socket.onerror = (event) => {
    console.warn('WebSocket error:', event);
    socket.close();
  };
  socket.onclose = onClose;
  return {
    send: (text) => socket.send(text),
    close() {
      socket.onmessage = socket.onerror = socket.onclose = null;
      // Android can't close what isn't open yet.
      socket.onopen = () => socket.close();
      socket.close();
    },
  };
}
