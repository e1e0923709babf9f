export interface StoriesStripProps {
  /** Names the stories to the service. */
  token: string;
  width: number;
  height: number;
  /** Tells where a story's button leads, and how to close the story. */
  onPress: (actionUrl: string | undefined, closeStory: () => void) => void;
}
