import type { Activity, GameEvent } from './gameEvent'

const files = import.meta.glob<readonly GameEvent[]>('./events/*.ts', { eager: true, import: 'default' })

export const allEvents: readonly GameEvent[] = Object.values(files).flat()

/** The events and their parts, each with the event that it belongs to. */
export const allActivities: readonly (Activity & { readonly event: GameEvent })[] = allEvents.flatMap(event =>
  [event, ...(event.parts ?? [])].map(activity => ({ ...activity, event })),
)
