import type { DeedFilter, Deeds } from '../content/deeds'
import { tellFeatures } from './features'
import type { Role } from './roles'

export type Deed = {
  [Name in keyof Deeds]: { readonly name: Name; readonly count: number } & Deeds[Name]
}[keyof Deeds]

export const fits = (deed: Deed, { deed: name, where = {} }: DeedFilter): boolean =>
  deed.name === name &&
  Object.entries(where).every(([key, wanted]) =>
    ([wanted].flat() as unknown[]).includes(deed[key as keyof Deed]),
  )

let isNoticed = true

/** Announces a deed: `did(role, 'won', { fightType })`, `did(role, 'spent', { item, count })`. */
export function did<Name extends keyof Deeds>(
  role: Role,
  name: Name,
  ...[about]: object extends Deeds[Name] ? [{ count?: number }?] : [Deeds[Name] & { count?: number }]
): void {
  const deed = { name, count: 1, ...about } as Deed
  if (isNoticed && deed.count > 0) tellFeatures('deed', role, deed)
}

/** What happens in `work` counts for nothing. */
export function unnoticed(work: () => void): void {
  const before = isNoticed
  isNoticed = false
  try {
    work()
  } finally {
    isNoticed = before
  }
}
