/** What comes from outside is a name, never a path. */
export const fileName = (name: string) =>
  name
    .replace(/\p{Cc}/gu, '')
    .replace(/^.*[/\\]/, '')
    .replace(/^\.+/, '') || 'file';
