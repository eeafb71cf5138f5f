/*
 * Builds tables from message names to ids out of the message objects of four modules, so an id is
 * written once, where its message is declared. `idsOf` picks and renames the entries, and each
 * exported table puts a `_Begin` constant in front of them. The tables are filled when the module
 * loads.
 */
import { apprenticesystem } from '../../apprenticesystem'
import { fight } from '../../fight'
import { login } from '../../login'
import { sociaty } from '../../sociaty'
import { PublicConsts } from '../PublicConsts'

// The ids of a module's messages by name, taken from the messages themselves.

type Ids<M, Module extends string> = {
  /**
   * A name mapped to `never` drops out of the type, as the filter in `idsOf` drops it from the
   * object; the two conditions must stay alike.
   */
  readonly [Name in keyof M & string as Name extends `${Module}_${string}` ? `P_${Name}` : never]: number
}

function idsOf<M extends object, const Module extends string>(messages: M, module: Module): Ids<M, Module> {
  const named = Object.entries<{ id: number }>(messages as any).filter(([name]) =>
    name.startsWith(`${module}_`),
  )
  // `Login_Ping` becomes `P_Login_Ping`. The cast is needed because `Object.fromEntries` forgets
  // the names.
  return Object.fromEntries(named.map(([name, { id }]) => [`P_${name}`, id])) as Ids<M, Module>
}

export const Enum_LOGIN_CLIENT_ENUM = {
  P_Login_Begin: PublicConsts.PROTOCOL_DEFINE_LOGIN_CLIENT,
  ...idsOf(login, 'Login'),
}
export const Enum_FIGHT_CLIENT_ENUM = {
  P_Fight_Begin: PublicConsts.PROTOCOL_DEFINE_FIGHT_CLIENT,
  ...idsOf(fight, 'Fight'),
}
export const Enum_SOCIATY_CLIENT_ENUM = {
  P_Sociaty_Begin: PublicConsts.PROTOCOL_DEFINE_SOCIATY_CLIENT,
  ...idsOf(sociaty, 'Sociaty'),
}
/**
 * The prefix is that of the message names, not the name of the object. A wrong one would leave
 * just the `_Begin` entry, without an error.
 */
export const Enum_Apprentice_CLIENT_ENUM = {
  P_Apprentice_Begin: PublicConsts.PROTOCOL_DEFINE_APPRENTICE_CLIENT,
  ...idsOf(apprenticesystem, 'Apprentice'),
}
