const PATIENCE = 10_000;

/**
 * Finds where an address leads, without its sound: `fetch` would wait for the end of a stream. Null if that isn't
 * known.
 */
export const findFinalAddress = (address: string): Promise<string | null> =>
  new Promise(resolve => {
    const request = new XMLHttpRequest();
    request.timeout = PATIENCE;
    request.onreadystatechange = () => {
      if (request.readyState !== XMLHttpRequest.HEADERS_RECEIVED) return;
      // React Native sets the address just after it has told of the headers. A locked phone may run no timers.
      queueMicrotask(() => {
        resolve(request.responseURL || null);
        request.abort();
      });
    };
    request.ontimeout = () => resolve(null);
    request.onerror = () => resolve(null);
    request.open('GET', address);
    request.send();
  });
