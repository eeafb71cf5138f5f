import type { Answering } from './answering'
import { type Feature, features } from './features'
import { addMode, type Mode } from './matches/Mode'
import { sharedReplies } from './openPages'

/** By message id. */
export const answerings = new Map<number, Answering>()

export function plugIn(name: string, feature: Feature | undefined): void {
  if (!feature) throw new Error(`server/messages/${name}.ts exports no "feature".`)
  for (const each of feature.messages ?? []) {
    if (answerings.has(each.message.id))
      throw new Error(`Message ${each.message.id} has a second answer in ${name}.`)
    answerings.set(each.message.id, each)
  }
  for (const each of feature.sharedReplies ?? []) sharedReplies.set(each.message.id, each)
  features.set(name, feature)
}

const files = import.meta.glob<{ feature?: Feature; mode?: Mode }>(['./messages/*.ts', '!**/*.test.ts'], {
  eager: true,
})
for (const [path, { feature, mode }] of Object.entries(files)) {
  plugIn(path.replace(/^.*\/|\.ts$/g, ''), feature)
  if (mode) addMode(mode)
}
