export type HapticKind = 'impact' | 'notification' | 'selection';
