/** What every request is sent with, and whose data "mine" means. */
export const config = {
  apiHost: '',
  apiKey: '',
  apiVersion: '3.0',
  /** The service's web site, where the blog lives. */
  siteUrl: '',
};

export const user: {token: string | null; userId: number | null} = {token: null, userId: null};
