export {getRelatedUser, isAppLink, openAppLink} from './deepLinks';
export {isOfSite, LinkOpener, openOutside} from './opener';
export {findScreen, kindOf} from './pages';
export {findShow, getShowAddress, loadShowAddresses} from './showAddresses';
export {partsOf, readIdAndSlug} from './slugs';
export {openStorePage} from './storePage';
export {platformsDeeplinks} from './streamingApps';
