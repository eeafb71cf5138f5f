import { PTCL_T_Scene_Hero, PTCL_T_Scene_Player, PTCL_T_Scene_Token } from '@/modules/protocol/fight'
import { campOfSide } from '../actions/acting'
import { SUMMON_COST } from '../rules'
import { showOnBadge } from '../showOnBadge'
import { layToken, markSquare } from '../skilleffect/squareMarks'
import type { VOBattleHero } from '../vos/VOBattleHero'
import type { VOBattlePlayer } from '../vos/VOBattlePlayer'
import { VOPveControl } from '../vos/VOPveControl'
import { skillRecord } from './sceneUnits'
import { signs } from './signs'

// The two players and their decks in a scene.

/** What skill effects count for a camp, in the order of a scene's `counts`. New ones go to the end: scenes are kept. */
const PLAYER_COUNTS = [
  'allSp',
  'playerskill_sp',
  'combosNum',
  'killValue',
  'runeNum',
  'refreshEquipTimes',
  'spAttack',
  'releaseNum',
  'summonNum',
  'ingotNum',
  'spiritNum',
  'loveNum',
  'moraleNum',
  'dominateNum',
  'gourdNum',
  'trainerUpTowerNum',
  'mixModalNum',
  'passiveMixNum',
  'mythicDeductTime',
  'mythicKillNum',
  'frozenNum',
  'artilleryCount',
  'boxingMaxKillValue',
  'autoLevelUpFlag',
  'hasSummonedFlag',
  'giftWave',
] as const

/** The squares that hero families have marked, in the order of a mark's `family`. New ones go to the end. */
const MARKS = [
  'm_heroBerserkerPositionList',
  'm_heroVampirerPositionList',
  'm_heroLichKingPositionList',
  'm_heroKingsPositionList',
] as const

/** A scene holds whole numbers only. */
const BADGE_PARTS = 10_000

export function playerAt(side: number): VOBattlePlayer | undefined {
  const camp = campOfSide(side)
  return camp ? VOPveControl.getInstance().getPlayerInfoByCamp(camp) : undefined
}

export function playerRecord(camp: number): PTCL_T_Scene_Player {
  const player = VOPveControl.getInstance().getPlayerInfoByCamp(camp)
  const record = new PTCL_T_Scene_Player()
  record.roleIdentity = player.homeaway
  record.blood = player.hp
  record.sp = player.sp
  record.buildNum = (player.random_sp - SUMMON_COST.first) / SUMMON_COST.step
  record.counts = PLAYER_COUNTS.map(name => player[name])
  for (const { heroID, level, passiveMixNum } of player.m_heroList) {
    record.heroLevels.putObj(heroID, level)
    record.heroMerges.putObj(heroID, passiveMixNum)
  }
  record.heroes = player.m_heroList.map(heroRecord)
  record.rune = player.runePos ? [tokenRecord(player.runePos)] : []
  record.gourds = player.m_heroGourdList.map(tokenRecord)
  record.marks = MARKS.flatMap((name, family) => player[name].map(mark => tokenRecord({ ...mark, family })))
  return record
}

export function resetPlayerInfo(records: readonly PTCL_T_Scene_Player[]): void {
  for (const record of records) {
    const player = playerAt(record.roleIdentity)
    if (!player) continue
    player.hp = Math.min(record.blood, player.hpMax)
    player.setSP(record.sp)
    player.random_sp = SUMMON_COST.first + SUMMON_COST.step * Math.max(record.buildNum, 0)
    for (const [at, name] of PLAYER_COUNTS.entries()) player[name] = record.counts[at] ?? player[name]
    for (const hero of player.m_heroList) {
      hero.setLevel(Math.max(record.heroLevels.getObj(hero.heroID) ?? 1, 1))
      hero.passiveMixNum = record.heroMerges.getObj(hero.heroID) ?? 0
      resetHero(
        hero,
        record.heroes.find(({ heroID }) => heroID === hero.heroID),
      )
    }
    resetTokens(player, record)
  }
}

function heroRecord({ heroID, badgeValue, m_voSkillActive }: VOBattleHero): PTCL_T_Scene_Hero {
  return Object.assign(new PTCL_T_Scene_Hero(), {
    heroID,
    badgeValue: Math.round(badgeValue * BADGE_PARTS),
    skillVector: m_voSkillActive.map(skillRecord),
  })
}

/** Scenes of an older version have no such record. The badge then shows what the return of the towers has told. */
function resetHero(hero: VOBattleHero, record: PTCL_T_Scene_Hero | undefined): void {
  for (const { skillID, cdtime } of record?.skillVector ?? [])
    hero.m_voSkillActive.find(clock => clock.getSkillData().id === skillID)?.setHeroCDSkillPass(cdtime)
  showOnBadge(hero.camp, hero.heroID, record ? record.badgeValue / BADGE_PARTS : hero.badgeValue)
}

const tokenRecord = ({ position, boneID, family = 0 }: Partial<PTCL_T_Scene_Token>): PTCL_T_Scene_Token =>
  Object.assign(new PTCL_T_Scene_Token(), { position, boneID, family })

function resetTokens(player: VOBattlePlayer, record: PTCL_T_Scene_Player): void {
  const [rune, gourds, marks] = [record.rune, record.gourds, record.marks].map(tokens =>
    tokens.filter(({ boneID }) => signs().has(boneID)),
  )
  const lay = ({ position, boneID }: PTCL_T_Scene_Token) => layToken(player.camp, position, boneID)
  player.runePos?.remove()
  player.runePos = rune.map(lay)[0]
  for (const gourd of player.m_heroGourdList.splice(0)) gourd.remove()
  player.m_heroGourdList.push(...gourds.map(lay))
  for (const [family, name] of MARKS.entries()) {
    const ofFamily = marks.filter(mark => mark.family === family)
    // Scenes of an older version have none. The family's own pieces have marked their squares then.
    if (!ofFamily.length) continue
    for (const mark of player[name].splice(0)) mark.remove()
    player[name].push(...ofFamily.map(mark => markSquare(player.camp, mark.position, mark.boneID)))
  }
}
