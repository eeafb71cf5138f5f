import { word } from '@/globals/word'
import type { ItemHeroSkinGroupTableData } from '@/staticdata/looks'
import { amountOf, CRIT_DAMAGE } from './growth'

/** What a skin gives, each with when it does; nothing for plain ones. */
export function skinEffects({
  allAttr,
  extAttribute,
  extAttributeSelf,
  extAttributeSelfWord,
}: ItemHeroSkinGroupTableData): [when: string, what: string][] {
  const owned = amountOf(allAttr, CRIT_DAMAGE) / 100
  const worn = [
    ...extAttribute.map(({ paramAbs }) => word('hero_skin_all_attack', paramAbs)),
    ...extAttributeSelf.map(({ paramAbs }, at) => word(extAttributeSelfWord[at], paramAbs)),
  ].map((text): [string, string] => [word('txt_wear_effect'), text])
  return owned ? [[word('txt_have_effect'), `${word('UI_describe_44')}+${owned}%`], ...worn] : worn
}
