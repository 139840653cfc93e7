import {stage} from '../stage';
import type {ShareLink} from './types';

export const shareLink: ShareLink = async address => void stage.recorded.shared.push(address);
