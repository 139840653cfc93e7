/** A folder of files that the system may delete when storage is short. */
export interface CacheFolder {
  exists(): boolean;
  remove(): void;
  removeFile(name: string): void;
}

export interface Files {
  /** What the app's own files take up, in bytes. */
  usedBytes(): number;
  cacheFolder(name: string): CacheFolder;
  /** Opens the system's share sheet for a picture of the web. */
  sharePicture(address: string, name: string): Promise<void>;
  /** Downloads a file to a folder that the member picks. False when they cancel. */
  save(address: string, name: string): Promise<boolean>;
}
