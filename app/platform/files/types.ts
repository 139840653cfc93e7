/** A folder of files that the system may take away when room is short. */
export interface CacheFolder {
  exists(): boolean;
  remove(): void;
  removeFile(name: string): void;
}

export interface Files {
  cacheFolder(name: string): CacheFolder;
  /** Opens the system's sheet for a picture of the web. */
  sharePicture(address: string, name: string): Promise<void>;
  /** Keeps a file of the web where the member wants it; false when the member changed their mind. */
  save(address: string, name: string): Promise<boolean>;
}
