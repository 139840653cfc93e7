import {DeviceConfig} from '#/app/services/deviceConfig';

/** How many titles a grid asks for at once. */
export const PER_PAGE = DeviceConfig.isTablet() ? 30 : 21;
