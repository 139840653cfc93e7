/** A folder of files that the system may delete when storage is short. */
export interface CacheFolder {
  exists(): boolean;
  remove(): void;
  removeFile(name: string): void;
}

/** A file of the web that the app keeps until it removes it. */
export interface KeptFile {
  /** Where it lies on the phone. Null if it isn't there. */
  address(): string | null;
  /** Hears how much has come, from 0 to 1. An aborted or failed download rejects, and leaves nothing behind. */
  download(from: string, onProgress?: (share: number) => void, signal?: AbortSignal): Promise<void>;
  remove(): void;
}

export interface Files {
  /** What the app's own files take up, in bytes. */
  usedBytes(): number;
  cacheFolder(name: string): CacheFolder;
  keptFile(name: string): KeptFile;
  /** What the kept files take up, in bytes. */
  keptBytes(): number;
  /** Opens the system's share sheet for a picture of the web. */
  sharePicture(address: string, name: string): Promise<void>;
  /** Downloads a file to a folder that the member picks. False when they cancel. */
  save(address: string, name: string): Promise<boolean>;
}
