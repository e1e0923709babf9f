/** The SVG text of a picture that the catalogue names; nothing for an unknown name. */
export declare function drawPicture(name: string): string | undefined;
