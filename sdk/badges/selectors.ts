import {entry, type Id} from '../core/select';
import type {SdkState} from '../registry';

export const getBadge = (state: SdkState, {badgeId}: {badgeId: Id}) => entry(state.badges, badgeId);
