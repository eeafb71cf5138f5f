import { role as messages } from '@/modules/protocol/role'
import { PveCampaignTableData } from '@/staticdata/pve'
import { kept } from './kept'
import { type Role, tell } from './roles'
import { rowsOf } from './tables'
import { mapOf } from './wire'

// The expedition. Its gates open one after the other, on the normal and on the elite track.

const progress = kept('chapters', () => ({
  /** By campaign: the stars of its gates on the normal track, and on the elite one. */
  stars: {} as Record<number, [number[], number[]] | undefined>,
  /** The bonuses that are taken, by campaign; those of the elite track by chapter. */
  bonuses: [{}, {}] as Record<number, number[] | undefined>[],
}))

export const gatedCampaigns = (): PveCampaignTableData[] =>
  rowsOf(PveCampaignTableData).filter(({ lvInfo }) => lvInfo.length)

export function starsOf(role: Role, campaign: number, isElite: boolean): number[] {
  const { stars } = progress(role)
  stars[campaign] ??= [[], []]
  return stars[campaign][Number(isElite)]
}

export function bonusesOf(role: Role, { id, chapter }: PveCampaignTableData, isElite: boolean): number[] {
  const taken = progress(role).bonuses[Number(isElite)]
  const key = isElite ? chapter : id
  taken[key] ??= []
  return taken[key]
}

const isThrough = (role: Role, { id, lvInfo }: PveCampaignTableData, isElite: boolean): boolean =>
  starsOf(role, id, isElite).length === lvInfo.length

export const isChapterThrough = (role: Role, chapter: number): boolean =>
  gatedCampaigns().every(row => row.chapter !== chapter || isThrough(role, row, false))

/** The elite track leads only through the first chapter, and those that are passed. */
export function isGateOpen(role: Role, row: PveCampaignTableData, gate: number, isElite: boolean): boolean {
  if (isElite && row.chapter > 1 && !isChapterThrough(role, row.chapter)) return false
  const before = gatedCampaigns().filter(({ id }) => id < row.id)
  return before.every(each => isThrough(role, each, isElite)) && gate <= starsOf(role, row.id, isElite).length
}

export function tellChapters(role: Role): void {
  const flags = (ids: readonly number[]) => mapOf(ids.map(id => [id, true]))
  const all = gatedCampaigns()
  const campaigns = all.map(row => {
    const [gateLvInfo, eliteLvInfo] = [false, true].map(isElite =>
      mapOf(starsOf(role, row.id, isElite).entries()),
    )
    return [row.id, { gateLvInfo, eliteLvInfo, bonusInfo: flags(bonusesOf(role, row, false)) }] as const
  })
  const chapters = all.map(row => [row.chapter, { bonusInfo: flags(bonusesOf(role, row, true)) }] as const)
  if (campaigns.some(([, { gateLvInfo, eliteLvInfo }]) => gateLvInfo.size || eliteLvInfo.size))
    tell(role, messages.Role_SynPVECampaignData, { campaigns: mapOf(campaigns), chapters: mapOf(chapters) })
}
