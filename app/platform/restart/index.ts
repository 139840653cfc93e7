import {reloadAppAsync} from 'expo';

/** Reloads the app. `links.launch` then gives the same link again. */
export const restart = () => void reloadAppAsync();
