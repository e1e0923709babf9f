/** Changes the local store at an address without its customers' doing, or asks it for what only it knows. */
export async function controlStore(
  url: string,
  method: string,
  path: string,
  body?: unknown,
): Promise<any> {
  const answer = await fetch(`${url}/_store/${path}`, {
    method,
    headers: { 'Content-Type': 'application/json' },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  if (!answer.ok) throw new Error(`${method} /_store/${path}: ${answer.status}`);
  const text = await answer.text();
  return text ? JSON.parse(text) : undefined;
}
