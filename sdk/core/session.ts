/** The client's settings, and the signed-in member. */
export const config = {
  apiHost: '',
  apiKey: '',
  apiVersion: '3.0',
  /** The service's web site, where the blog lives. */
  siteUrl: '',
  /** Every request waits for it. */
  beginning: Promise.resolve(),
};

export const user: {token: string | null; userId: number | null} = {token: null, userId: null};
