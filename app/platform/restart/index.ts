import {reloadAppAsync} from 'expo';

/** Runs the app again from the top. The system hands out the link that it was opened with once more. */
export const restart = () => void reloadAppAsync();
