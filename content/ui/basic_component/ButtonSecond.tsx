import { captionButton } from '../theme/buttons'

/** Quiet button beside the main one: cancel, refuse, leave. */
export const ButtonSecond = captionButton({ tint: 'blue', sample: { title: ['取消', 'Cancel'] } })
