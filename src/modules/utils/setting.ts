import type { Setting } from '@/globals/settings'
import { ConfigIntUtilsControl } from './ConfigIntUtilsControl'

/** A number that tunes the game, by its name in the content's settings. */
export const setting = <Name extends string>(name: Setting<Name>): number =>
  ConfigIntUtilsControl.getInstance().getConfigIntByName(name)

/** One that is a text. */
export const settingText = <Name extends string>(name: Setting<Name>): string =>
  ConfigIntUtilsControl.getInstance().getConfigByName(name)
