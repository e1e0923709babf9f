export interface CommentModalProps {
  userId: string;
  isLoggedIn: boolean;
  onClose: () => void;
  /** Called once the comment was taken. */
  onFinish: () => void;
}

/** Where customers say in their own words how the conversation was. */
export function CommentModal(_props: CommentModalProps) {
  return null;
}
