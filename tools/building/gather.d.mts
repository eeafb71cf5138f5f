export function filesOfKind(kind: 'words' | 'settings'): string[]
export function gather(): void
