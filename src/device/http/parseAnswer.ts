/**
 * An answer's JSON. Services say null of what they lack, and of what they can't tell just now; here that is left out,
 * so that everybody reads it like any other missing value.
 */
export function parseAnswer(text: string): any {
  const answer = JSON.parse(text);
  if (typeof answer === 'object' && answer !== null) leaveOutNulls(answer);
  return answer;
}

/** Is called for records and lists alone: the answers of a start have thousands of texts and numbers. */
function leaveOutNulls(holder: any): void {
  if (Array.isArray(holder)) {
    let known = 0;
    for (const entry of holder) {
      if (entry === null) continue;
      if (typeof entry === 'object') leaveOutNulls(entry);
      holder[known++] = entry;
    }
    holder.length = known;
    return;
  }
  for (const name in holder) {
    const part = holder[name];
    if (part === null) delete holder[name];
    else if (typeof part === 'object') leaveOutNulls(part);
  }
}
