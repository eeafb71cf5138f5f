import { go } from '@/modules/utils/go'
import type { VOChatItem } from '../vos/VOChatItem'

export const joinFromCard = (_line: VOChatItem): void => go.sharedRoom()
