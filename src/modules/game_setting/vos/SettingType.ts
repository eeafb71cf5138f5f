/** The switches of the settings panel, by the ids of their rows. */
export const SettingType = { music: 1, sound: 2, assist: 3, damage: 4, weaken: 5 } as const
