export {DeepLinkHandler, getRelatedUser} from './deepLinks';
export {LinkOpener} from './opener';
export {csv2Json, getCredentialsFromSlug} from './showAddresses';
export {platformsDeeplinks} from './streamingApps';
