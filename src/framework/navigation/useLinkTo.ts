/** Opens the screen that an app path names. A path that no route takes is logged and changes nothing. */
export declare function useLinkTo(): (path: string) => void;
