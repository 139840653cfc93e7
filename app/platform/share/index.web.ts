/*
 * Notes the address among what was shared, and opens no share sheet.
 */
import {fakePhone} from '../fakePhone';
import type {ShareLink} from './types';

export const shareLink: ShareLink = async address => void fakePhone.recorded.shared.push(address);
