/** Whether an address, or the host name of a URL, is this machine's own and reached by nobody else. */
export const isLoopback = (host = ''): boolean =>
  /^(localhost|(::ffff:)?127(\.\d+){3}|::1|\[::1\])$/.test(host);
