import { word } from '@/globals/word'
import { hidesRival } from '@/modules/battle/base/fightTypes'

/** What the opponent is called in battles of this type, also where they stay unknown. */
export const rivalName = (nickName: string, fightType: number): string =>
  hidesRival(fightType) ? word('goldLeague_other_txt_name') : nickName
