import settings from './settings.json'

/** Every number and text that tunes the game, by name, with its unit and what it decides. */
export { settings }
export type SettingName = keyof typeof settings
