/** A picture as one part of a form: a photo of the device, or the one that Facebook has of the member. */
export type PicturePart = (address: string, name: string) => Promise<Blob>;
