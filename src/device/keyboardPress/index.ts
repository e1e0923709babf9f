/** What lets a pressable text be reached and pressed by a keyboard. Phones do that themselves. */
export const keyboardPress = (_press: (event: any) => void): object => ({});
