import type { Answering } from './answering'

/** Every file in `messages/` exports `messages`: what the server answers there. */
const files = import.meta.glob<Answering[]>('./messages/*.ts', { eager: true, import: 'messages' })

export const answerings = new Map(
  Object.values(files)
    .flat()
    .map(each => [each.message.id, each]),
)
