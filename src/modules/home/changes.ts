import type { Dispatcher } from '@/engine/Dispatcher'

/** The events after which home asks again what a feature has plugged in: `[[store, 'MAIL_CHANGE']]`. */
export type Changes = readonly (readonly [source: Dispatcher, type: string])[]

export function onChanges(changes: Changes | undefined, refresh: () => void): void {
  for (const [source, type] of changes ?? []) source.on(type, undefined, refresh)
}
