export * from './byKind';
export * from './signed';
