import { fitsWidth } from '@/utils/textWidth'
import { isPresentable } from '@/utils/typed'

/** Counted in Latin letters; a Chinese sign counts twice. The last sign may stand half outside. */
export const NAME_WIDTH = 14

/** The word that says what is wrong with a role's name; nothing for a good one. */
export function faultOfName(name: string) {
  if (!name) return 'createRolePanel_roleName_hint'
  if (/\s/.test(name)) return 'createRolePanel_astrictName_hint'
  if (!fitsWidth(name, NAME_WIDTH)) return 'createRolePanel_nameLength_hint'
  return undefined
}

/** What the server lets a role be called. */
export const isAllowedName = (name: string): boolean => !faultOfName(name) && isPresentable(name)

/** What random names are made of, by language: a first part, and a second one for men and for women. */
export type RandomNames = Record<'ch' | 'en', { first: string[]; second: [men: string[], women: string[]] }>
