import { button } from '#views'

/** Lies over the boss's picture and the countdown, which together open the boss card. */
export const ButtonBossInfo = button({ width: 140, height: 76 }, <graph fill />)
