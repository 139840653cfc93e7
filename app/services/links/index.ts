export {DeepLinkHandler, getRelatedUser} from './deepLinks';
export {LinkOpener} from './opener';
export {csv2Json, getCredentialsFromSlug, type ShowAddress} from './showAddresses';
export {platformsDeeplinks, type StreamingApp} from './streamingApps';
