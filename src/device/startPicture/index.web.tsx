import { Path, Svg } from '../svg';

/** What the page showed while it loaded the app, in the same place. The phones' picture would have to be loaded too. */
export const StartPicture = () => (
  <Svg aria-hidden width={100} height={100} viewBox="0 0 48 48" style={{ marginBottom: 52 }}>
    <Path
      d="M11 39V23a13 13 0 0 1 26 0v16"
      fill="none"
      stroke="#fff"
      strokeWidth={8}
      strokeLinecap="round"
    />
    <Path d="M20 37c0-5 3-8 8-8 0 5-3 8-8 8Z" fill="#FFD54A" />
  </Svg>
);
