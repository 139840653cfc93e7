/** Removes folders from a name that comes from outside. */
export const fileName = (name: string) =>
  name
    .replace(/\p{Cc}/gu, '')
    .replace(/^.*[/\\]/, '')
    .replace(/^\.+/, '') || 'file';
