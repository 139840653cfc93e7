/**
 * The two values `platformKind` can take; whatever isn't Android counts as 'ios'.
 */
export type PlatformKind = 'ios' | 'android';
