/** "EL BOSQUE" becomes "El bosque". */
export function capitalize<Text extends string | undefined>(text: Text): Text {
  if (!text) return text;
  const lower = text.toLowerCase();
  return (lower.charAt(0).toUpperCase() + lower.slice(1)) as Text;
}
