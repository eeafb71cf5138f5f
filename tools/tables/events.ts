import type { GameEvent } from '../../content/gameEvent'
import { EventType } from '../../src/modules/activitys/EventType'
import { secondUses, type Use } from './secondUses'

const files = import.meta.glob<readonly GameEvent[]>('../../content/events/*.ts', {
  eager: true,
  import: 'default',
})
const nameOf = (file: string): string => file.replace('../../', '')

/** The files of events in which a number stands. */
export const eventsWith = (id: number | string): string[] =>
  Object.keys(files)
    .filter(file => new RegExp(`:${id}\\b`).test(JSON.stringify(files[file])))
    .map(nameOf)

/** Client types that several events have. Those of one file may share theirs: they take turns. */
export function sharedClientTypes(): string[] {
  const declared = Object.entries(files).flatMap(([file, events]) => {
    const activities = events.flatMap(event => [event, ...(event.parts ?? [])])
    const types = new Set(activities.map(({ clientType }) => clientType))
    return [...types].map((type): Use => [type, () => nameOf(file)])
  })
  const named = Object.entries(EventType).map(([name, type]): Use => [type, () => `EventType.${name}`])
  return [
    ...secondUses('events have the client type', declared),
    ...secondUses('names stand for the client type', named),
  ]
}
