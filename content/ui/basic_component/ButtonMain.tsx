import { captionButton } from '../theme/buttons'

/** The one button that a screen wants pressed: confirm, buy, claim, start. */
export const ButtonMain = captionButton({ tint: 'green', sample: { title: ['领取奖励', 'Claim rewards'] } })
