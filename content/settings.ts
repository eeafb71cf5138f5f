import { type All, files } from './gathered/settings'
import { merged } from './merged'

/**
 * Every number and text that tunes the game, by name, with its unit and what it decides: those of `settings.json`
 * and of `settings/<feature>.json`.
 */
export const settings = merged<object>(files) as All
export type SettingName = keyof All
