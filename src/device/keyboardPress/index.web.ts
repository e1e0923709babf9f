/** What lets a pressable text be reached and pressed by a keyboard. */
export const keyboardPress = (press: (event: any) => void): object => ({
  tabIndex: 0,
  onKeyDown(event: { key: string; preventDefault(): void }) {
    if (event.key !== 'Enter' && event.key !== ' ') return;
    event.preventDefault();
    press(event);
  },
});
