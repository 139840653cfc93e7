/** A picture of the device as one part of a form. */
export type PicturePart = (uri: string, name: string) => Blob | Promise<Blob>;
