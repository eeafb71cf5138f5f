import type { UI_ItemHeroIconBase as Host } from '@/guicode/viewuicode/game_pve'
import type { Component } from '@/uikit/Component'
import type { TextField } from '@/uikit/TextField'
import type { ForEach } from '@/utils/ForEach'
import { Badge } from '../../base/Badge'
import { EffectType } from '../../base/skilleffect/effectTypes'
import type { VOBattleHero } from '../../base/vos/VOBattleHero'
import type { VOBattlePlayer } from '../../base/vos/VOBattlePlayer'
import { VOPveControl } from '../../base/vos/VOPveControl'

/** What a badge may show: the value that it was told, or something of its hero or player. */
interface Told {
  readonly value: number
  readonly hero: VOBattleHero
  readonly player: VOBattlePlayer
}

type Showing = (host: Host, told: Told) => void
type Reading = (told: Told) => number

const asTold: Reading = ({ value }) => value
/** 0.29 is 29, although a hundred times it falls just short of that. */
const percent: Reading = ({ value }) => Math.trunc(Number((value * 100).toFixed(6)))
const releases: Reading = ({ value, hero }) => {
  const limit = hero.skillEffectMapGroup.get(EffectType.damageRateByReleases)?.[0]
  return limit ? Math.min(value, limit.p1) : 0
}

/** One number. A badge with pages for skins or fight patterns opens the one that fits. */
const number =
  (textOf: (host: Host) => TextField, read = asTold): Showing =>
  (host, told) => {
    const text = textOf(host)
    text.text = read(told)
    openPages(text.parent!, told.hero)
  }

function openPages(badge: Component, hero: VOBattleHero): void {
  const skin = badge.getController('skinGroupID')
  const pattern = badge.getController('gameMod')
  if (skin) skin.selectedPage = hero.m_skinGroupID
  if (pattern) pattern.selectedIndex = VOPveControl.getInstance().gameMod
}

const artillery: Showing = ({ m_item_artillert: badge }, { player: { artilleryExp } }) => {
  const isMax = artilleryExp.isMaxLv()
  const gained = artilleryExp.getCueLevelExpSurplus()
  const needed = artilleryExp.getCueLevelExpSection()
  badge.m_text_lv.text = artilleryExp.getCueLevelExpName()
  badge.m_text_value.text = isMax ? '' : `${gained}/${needed}`
  if (!isMax) badge.m_progress_skill.max = needed
  badge.m_progress_skill.value = isMax ? 0 : gained
}

/** A badge's number is also the page of the host. */
const BADGES: ForEach<typeof Badge, Showing | undefined> = {
  [Badge.gathered]: number(host => host.m_extAttribute.m_text_attribute),
  [Badge.kills]: number(host => host.m_killNum.m_text_attribute),
  [Badge.monkeyKing]: number(host => host.m_monkeyKing.m_text_kill_num),
  [Badge.anubis]: number(host => host.m_anubis.m_text_kill_num),
  [Badge.monsterSpeed]: number(host => host.m_monsterSpeed.m_text_attribute),
  [Badge.meanLevel]: number(host => host.m_item_averageMixLv.m_text_averageMixLv),
  [Badge.skipper]: number(host => host.m_item_skipper.m_text_mix_num, percent),
  [Badge.levelUps]: number(
    host => host.m_item_duck.m_text_kill_num,
    ({ hero }) => hero.level - 1,
  ),
  [Badge.demonHunter]: number(host => host.m_item_dm.m_text_kill_num),
  [Badge.levelSum]: number(host => host.m_item_mixLv_range.m_text_averageMixLv),
  [Badge.boxer]: number(host => host.m_item_medal.m_text_num),
  [Badge.runes]: number(host => host.m_item_yinyang.m_text_num),
  [Badge.police]: number(host => host.m_item_police.m_text_mix_num, percent),
  [Badge.artillery]: artillery,
  [Badge.monk]: number(host => host.m_tangMonk.m_text_kill_num),
  [Badge.frozen]: number(
    host => host.m_item_lichKing.m_text_skill_num,
    ({ player }) => player.frozenNum,
  ),
  [Badge.copies]: number(host => host.m_item_ooze.m_text_release_num, releases),
  [Badge.ingots]: number(
    host => host.m_item_piXiu.m_text_num,
    ({ player }) => player.ingotNum,
  ),
  [Badge.spirits]: number(
    host => host.m_item_magicPill.m_text_num,
    ({ player }) => player.spiritNum,
  ),
  [Badge.food]: number(host => host.m_item_food.m_text_attribute, percent),
  [Badge.love]: number(
    host => host.m_item_cupid.m_text_num,
    ({ player }) => player.loveNum,
  ),
  [Badge.morale]: number(
    host => host.m_item_morale.m_text_num,
    ({ player }) => player.moraleNum,
  ),
  [Badge.eaten]: number(
    host => host.m_item_kings.m_text_num,
    ({ player }) => player.dominateNum,
  ),
  [Badge.gourds]: number(
    host => host.m_item_bianque.m_text_num,
    ({ player }) => player.gourdNum,
  ),
}

export function showBadge(host: Host, told: Told): void {
  BADGES[told.hero.heroIconFunctionID]?.(host, told)
}
