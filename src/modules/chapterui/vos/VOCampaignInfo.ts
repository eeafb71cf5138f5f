import type { PTCL_T_PVE_Campaign, PTCL_T_PVE_Hero } from '@/modules/protocol/role'
import type { CampaignLevel } from '@/staticdata/cells'
import type { PveCampaignTableData } from '@/staticdata/pve'
import type { HashMap } from '@/utils/HashMap'
import { sumOf } from '@/utils/sumOf'
import { ChapterControl } from '../ChapterControl'
import { BONUS_IDS, starsForBonus } from '../chapterRules'

/** Of gates, campaigns and chapters. */
export const OpenState = { closed: 0, open: 1, passed: 2 } as const

export class VOGate {
  m_star = 0
  m_state: number = OpenState.closed
  m_usedBookId = 0
  /** Today. */
  m_challengeNumber = 0

  constructor(
    readonly level: Readonly<CampaignLevel>,
    readonly m_gate: number,
  ) {}
}

export interface PlacedHero {
  readonly m_pos: number
  readonly m_pveHeroInfo: PTCL_T_PVE_Hero
}

/** A plain square of the player's board, and who stands on it. */
type Square = readonly [position: number, hero: PTCL_T_PVE_Hero | undefined]

export const isPassed = (gate: VOGate): boolean => gate.m_state === OpenState.passed
const starsOf = (gates: readonly VOGate[]): number => sumOf(gates, gate => gate.m_star)

/** One campaign, with the same gates on the normal and on the elite track. */
export class VOCampaignInfo {
  readonly m_campaignLevels: VOGate[]
  readonly m_eliteCampaignLevels: VOGate[]
  m_openBonus = false
  m_eliteOpenBonus = false
  openStateNormal: number = OpenState.closed
  /** By bonus id: taken. */
  readonly m_starReward = [false, false, false, false]
  m_voPveHeroInfoVec: PlacedHero[] = []
  m_voElitePveHeroInfoVec: PlacedHero[] = []

  constructor(readonly m_pveCampaignTableData: PveCampaignTableData) {
    const gates = () => m_pveCampaignTableData.lvInfo.map((level, at) => new VOGate(level, at))
    this.m_campaignLevels = gates()
    this.m_eliteCampaignLevels = gates()
  }

  update(record: PTCL_T_PVE_Campaign): void {
    this.m_voPveHeroInfoVec = teamOf(record.teamInfo)
    this.m_voElitePveHeroInfoVec = teamOf(record.eliteTeamInfo)
    updateGates(this.m_campaignLevels, record.gateLvInfo, record.gateBookMap, record.dailyPvePassCount)
    updateGates(this.m_eliteCampaignLevels, record.eliteLvInfo, record.eliteBookMap, record.dailyEliteLvRec)
    for (const id of record.bonusInfo.keys) this.updateStarRewardState(id, !!record.bonusInfo.getObj(id))
    this.m_openBonus = !!record.openBonus
    this.m_eliteOpenBonus = !!record.eliteOpenBonus
  }

  getCampaignLevel(gate: number): VOGate | undefined {
    return this.m_campaignLevels[gate]
  }

  getEliteCampaignLevel(gate: number): VOGate | undefined {
    return this.m_eliteCampaignLevels[gate]
  }

  getAllCampainStar(): number {
    return starsOf(this.m_campaignLevels)
  }

  getAllEliteCampainStar(): number {
    return starsOf(this.m_eliteCampaignLevels)
  }

  getStarRewardStar(bonusId: number): boolean {
    return !!this.m_starReward[bonusId]
  }

  updateStarRewardState(bonusId: number, isTaken: boolean): void {
    this.m_starReward[bonusId] = isTaken
  }

  /** The ids of the bonuses for the normal track's stars that wait. */
  get dueBonuses(): number[] {
    const steps = this.m_campaignLevels.length
    return BONUS_IDS.filter(
      id => this.getAllCampainStar() >= starsForBonus(id, steps) && !this.getStarRewardStar(id),
    )
  }

  /** Opens the gate that comes next. Gives whether all are passed. */
  updateCampaignOpenState(gates: readonly VOGate[], isElite: boolean): boolean {
    const current = ChapterControl.getInstance()[isElite ? 'm_pveEliteCurrent' : 'm_pveCurrent']
    if (gates.every(isPassed)) {
      current.gate = current.gateByPass = 0
      return true
    }
    const furthest = gates.findLast(gate => gate.m_state !== OpenState.closed)
    if (furthest && !isPassed(furthest)) current.gate = furthest.m_gate
    else {
      const next = gates[(furthest?.m_gate ?? -1) + 1] ?? gates.find(gate => !isPassed(gate))
      next.m_state = OpenState.open
      current.gate = next.m_gate
      if (furthest) current.gateByPass = next.m_gate
    }
    return false
  }

  updateVOPveHeroInfoByVOTower(squares: readonly Square[]): void {
    this.m_voPveHeroInfoVec = placed(this.m_voPveHeroInfoVec, squares)
  }

  updateVOElitePveHeroInfoByVOTower(squares: readonly Square[]): void {
    this.m_voElitePveHeroInfoVec = placed(this.m_voElitePveHeroInfoVec, squares)
  }
}

const teamOf = ({ keys, values }: HashMap<number, PTCL_T_PVE_Hero>): PlacedHero[] =>
  keys.map((m_pos, at) => ({ m_pos, m_pveHeroInfo: values[at] }))

type ByGate = HashMap<number, number>

function updateGates(gates: readonly VOGate[], stars: ByGate, books: ByGate, challenges: ByGate): void {
  for (const gate of gates) {
    const star = stars.getObj(gate.m_gate)
    if (star === undefined) continue
    gate.m_star = star
    gate.m_state = star > 0 ? OpenState.passed : OpenState.open
    gate.m_usedBookId = books.getObj(gate.m_gate) ?? 0
    gate.m_challengeNumber = challenges.getObj(gate.m_gate) ?? 0
  }
}

const placed = (before: readonly PlacedHero[], squares: readonly Square[]): PlacedHero[] => [
  ...before.filter(({ m_pos }) => !squares.some(([position]) => position === m_pos)),
  ...squares.flatMap(([m_pos, m_pveHeroInfo]) => (m_pveHeroInfo ? { m_pos, m_pveHeroInfo } : [])),
]
