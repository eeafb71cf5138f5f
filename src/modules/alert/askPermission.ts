import { onDemand } from '@/common/subloading/onDemand'

const withBox = onDemand(() => import('./panel_normal_alert/AlertWeChatAuthorizationControl'))

const REASONS = { newRole: 0, friends: 2 } as const

/** Asks for the player's name and picture, which a mini-game host gives only by its own button. */
export const askPermission = (reason: keyof typeof REASONS): void =>
  withBox(({ AlertWeChatAuthorizationControl }) =>
    AlertWeChatAuthorizationControl.getInstance().openAlertWeChatAuthorizationPanel(REASONS[reason]),
  )
