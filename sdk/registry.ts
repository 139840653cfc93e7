import {shows} from './shows';

/** Every resource of the service, by its name. */
export const SdkRegistry = {shows};
