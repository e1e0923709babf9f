/** True once the app's fonts can be drawn with, or have failed to load. */
export declare function useAppFonts(): boolean;
