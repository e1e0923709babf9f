/** One thing that was said in the conversation with the assistant. */
export interface ChatMessage {
  /** Tells it from all others of the conversation. */
  key: string;
  text: string;
  sender: 'user' | 'bot';
  /** Products that the assistant suggests. */
  productIds?: string[];
  /** Marks between which the customer can choose, "1" to "5". */
  califications?: string[];
  productSpecificationList?: string[];
  /** The assistant asks whether the customer is still there. */
  isInactivity?: boolean;
}

/** What the customer says, and what the assistant is told about them along with it. */
export interface ChatInput {
  value: string;
  country: string;
  /** Longitude and latitude. */
  geoCoordinates: number[] | null;
  postalCode: string;
  userId: string;
  isLoggedIn: boolean;
}

/** What goes out on the socket. */
export interface ChatClientFrame {
  action: 'sendMessage';
  data: Omit<ChatInput, 'value'> & { message: string };
}

/**
 * What went wrong last: a message couldn't be sent, the assistant couldn't be reached before the customer said
 * anything, or the connection broke before the answer.
 */
export type ChatTrouble = 'unsent' | 'unreached' | 'unanswered';

/** The conversation with the assistant, as `useWebSocket` gives it. */
export interface Conversation {
  messages: ChatMessage[];
  isConnected: boolean;
  /** Whether it is known what was said earlier, or no longer waited for. */
  isHistoryLoaded: boolean;
  botTyping: boolean;
  /** What the assistant is doing meanwhile; empty without a note. */
  statusMessage: string;
  trouble?: ChatTrouble;
  /** Resolves to whether it was sent. Without an echo the conversation doesn't show it. */
  sendMessage: (input: ChatInput, isEchoed?: boolean) => Promise<boolean>;
  resetChat: () => void;
}

/** What the sheet shows: nothing, a product or the conversation. False once the customer has closed it. */
export type SheetMode = 'nua' | 'product' | false | null;
