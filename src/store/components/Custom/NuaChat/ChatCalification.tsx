export interface ChatCalificationProps {
  califications: string[];
  userId: string;
  isLoggedIn: boolean;
  /** The mark that this conversation has got, wherever it was given. */
  savedValue?: string;
  onSaveValue: (value: string) => void;
  /** Called a moment after the mark was taken. */
  onConversationFinished: () => void;
  onOpenComment: () => void;
}

/** Five faces to say how the conversation was. */
export function ChatCalification(_props: ChatCalificationProps) {
  return null;
}
