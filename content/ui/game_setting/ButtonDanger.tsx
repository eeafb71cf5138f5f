import { captionButton } from '../theme/buttons'

/** For what destroys. */
export const ButtonDanger = captionButton({ tint: 'red' })
