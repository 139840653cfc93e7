export {DeepLinkHandler, getRelatedUser} from './deepLinks';
export {isOfSite, LinkOpener, openOutside} from './opener';
export {findScreen, kindOf} from './pages';
export {csv2Json, findShow, getCredentialsFromSlug} from './showAddresses';
export {partsOf, readIdAndSlug} from './slugs';
export {openStorePage} from './storePage';
export {platformsDeeplinks} from './streamingApps';
