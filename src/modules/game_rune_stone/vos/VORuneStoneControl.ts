import { SceneControl } from '@/common/scene/SceneControl'
import { Dispatcher } from '@/engine/Dispatcher'
import { word } from '@/globals/word'
import { showRewards } from '@/modules/gameItems/showRewards'
import { perRole } from '@/modules/gamestate/perRole'
import { HintAttrControl } from '@/modules/hint/attr/HintAttrControl'
import { hint } from '@/modules/hint/hint'
import { askSurely } from '@/modules/home/askSurely'
import { ItemType } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { isRefused } from '@/modules/panels/replies'
import { type PTCL_S_Role_ItemGemComposite, SendItemRuneMsg } from '@/modules/protocol/itemrunemsg'
import type { PTCL_T_Role_BattleArrayData } from '@/modules/protocol/login'
import type { PTCL_S_Role_SynItemData } from '@/modules/protocol/role'
import { TaskUpdateUtils } from '@/modules/task/TaskUpdateUtils'
import { TaskType } from '@/modules/task/taskKinds'
import { RuneStoneTableDataUtils } from '@/modules/utils/gems'
import { ItemTableDataUtils, qualityOf } from '@/modules/utils/items'
import { rowsOf } from '@/modules/utils/shapes'
import { ItemGemTableData } from '@/staticdata/gems'
import { ItemTableData } from '@/staticdata/items'
import { type BattleArrayGemTableData, BattleArrayTableData, PVECondAttrTableData } from '@/staticdata/towers'
import { HashMap } from '@/utils/HashMap'
import { single } from '@/utils/single'
import { fightValueOfStones, isMet, workingRows } from '../inlay'
import { runeStoneScenes } from '../scenes'

/** From slot to stone id, or from stone id to count. */
type Pairs = ReadonlyMap<number, number>
type Answer = { errorCode: number }

const conditions = rowsOf(PVECondAttrTableData)
const bag = () => VOItemControl.getInstance()

export const isSlotOpen = ({ condLevel }: BattleArrayGemTableData): boolean =>
  condLevel <= MeControl.getInstance().voRole.level

function hashMapOf(pairs: Pairs): HashMap<number, number> {
  const map = new HashMap<number, number>()
  for (const [key, value] of pairs) map.putObj(key, value)
  return map
}

/** Which stone lies in which slot of each array, and which stones are new. "STONES_MADE" follows a composite or a remake. */
export class VORuneStoneControl extends Dispatcher<'RUNE_STONE_PAGE_CHANGE' | 'STONES_MADE'> {
  static readonly getInstance = single(() => new VORuneStoneControl())

  private readonly role = perRole(() => ({
    m_runesMap: new Map<number, Map<number, ItemGemTableData>>(),
    /** The array of ordinary battles, as the server told it last. */
    usual: 0,
    m_addRune: new Set<number>(),
    m_addRuneBag: false,
    /** A composite or a remake is under way: what it brings is new, though the page is open. */
    m_isAdd: false,
    /** The array that was asked to change, what it had, and what goes in once its stones are down. */
    asked: {
      arrayID: 0,
      former: [] as readonly ItemGemTableData[],
      needInlayMap: undefined as Pairs | undefined,
    },
  }))

  get battleArrayIdx(): number {
    return bag().voHeroBattleArrayIDData.m_defineID
  }

  // --- what is inlaid ---

  refreshSyncRuneStoneData({ defineID, idData }: PTCL_T_Role_BattleArrayData): void {
    for (const [i, { newGemIndex: slots }] of idData.values.entries()) {
      const filled = slots.values.flatMap(({ gemID }, at) => {
        const stone = ItemGemTableData.getData(gemID)
        return stone ? [[slots.keys[at], stone] as const] : []
      })
      this.role.m_runesMap.set(idData.keys[i], new Map(filled))
    }
    const { usual } = this.role
    this.role.usual = defineID
    if (usual !== defineID && this.stonesOf(usual).length && !this.stonesOf(defineID).length)
      hint('rune_stone_team_bare')
    this.event('RUNE_STONE_PAGE_CHANGE')
  }

  /** By slot; empty ones are absent. */
  getRuneStoneMapByDefineID(arrayID: number): ReadonlyMap<number, ItemGemTableData> {
    return this.role.m_runesMap.get(arrayID) ?? new Map()
  }

  stonesOf(arrayID: number): ItemGemTableData[] {
    return [...this.getRuneStoneMapByDefineID(arrayID).values()]
  }

  /** The arrays that have this stone. */
  arraysWith(id: number): number[] {
    return [...this.role.m_runesMap.keys()].filter(array =>
      this.stonesOf(array).some(stone => stone.id === id),
    )
  }

  /** One copy serves all arrays that have it. */
  spareOf(id: number): number {
    return bag().getCountByStaticId(id) - Math.min(1, this.arraysWith(id).length)
  }

  workingRowsOf(arrayID: number) {
    return workingRows(this.stonesOf(arrayID), conditions())
  }

  caculateBattleArrayRuneFightValue(arrayID: number): number {
    return fightValueOfStones(this.stonesOf(arrayID))
  }

  /** Whether the bag has a stone of the part whose type the array lacks there. */
  checkTeamReadPoint(arrayID: number, part: number): boolean {
    const types = this.stonesOf(arrayID).flatMap(({ slotType, type }) => (slotType === part ? type : []))
    return RuneStoneTableDataUtils.getRuneStoneByPart(part).some(
      ({ id, type }) => !types.includes(type) && bag().getItemByStaticId(id),
    )
  }

  /**
   * Whether an open slot can be filled; with a stone, whether that one is better than an inlaid one of its kind. A rare
   * one is worth more than any plain one.
   */
  getCurTeamRuneRedPoint(arrayID: number, stone?: ItemGemTableData): boolean {
    const inlaid = this.getRuneStoneMapByDefineID(arrayID)
    // A part takes one of each type, so this is the only one that the stone can replace.
    const twin = [...inlaid.values()].find(one => one.slotType === stone?.slotType && one.type === stone.type)
    if (stone && twin) return qualityOf(twin.id) < qualityOf(stone.id)
    return RuneStoneTableDataUtils.indexArray.filter(isSlotOpen).some(({ id, slotType }) => {
      const there = inlaid.get(id)
      if (!stone) return !there && this.checkTeamReadPoint(arrayID, slotType)
      return (
        slotType === stone.slotType &&
        there?.wordType === stone.wordType &&
        !there.rare &&
        qualityOf(there.id) < qualityOf(stone.id)
      )
    })
  }

  /** Whether an open slot of its part is empty, and the stone may go there. */
  fillsSlot(arrayID: number, { slotType, type }: ItemGemTableData): boolean {
    const inlaid = this.getRuneStoneMapByDefineID(arrayID)
    const hasTwin = [...inlaid.values()].some(one => one.slotType === slotType && one.type === type)
    return (
      !hasTwin &&
      RuneStoneTableDataUtils.getSlotMapByPartType(slotType).some(
        slot => isSlotOpen(slot) && !inlaid.has(slot.id),
      )
    )
  }

  // --- what is new ---

  /** A kind of stone has come that the player didn't have. */
  get m_addRuneBag(): boolean {
    return this.role.m_addRuneBag
  }

  isNew(id: number): boolean {
    return this.role.m_addRune.has(id)
  }

  runeStoneAddNew({ changeItem }: PTCL_S_Role_SynItemData): void {
    const { role } = this
    const isPageOpen = SceneControl.getInstance()
      .scenes()
      .some(scene => scene.sceneId === runeStoneScenes.main.id && SceneControl.getInstance().isOnStage(scene))
    for (const { itemID, itemNum } of changeItem) {
      const held = bag().getCountByStaticId(itemID)
      if (ItemTableData.getData(itemID)?.type !== ItemType.runeStone || itemNum <= held) continue
      role.m_addRuneBag ||= !held
      if (!isPageOpen || role.m_isAdd) role.m_addRune.add(itemID)
    }
  }

  markSeen(): void {
    this.role.m_addRune.clear()
    this.role.m_addRuneBag = false
    this.event('RUNE_STONE_PAGE_CHANGE')
  }

  // --- requests, and their replies ---

  requestBattleArrayUpRuneStone(arrayID: number, stones: Pairs): void {
    this.ask(arrayID)
    SendItemRuneMsg.__cs__p_role_battlearraygemup({ arrayID, gems: hashMapOf(stones) })
  }

  /** `needInlayMap` is inlaid as soon as they are down. */
  requestBattleArrayDownRuneStone(arrayID: number, slots: readonly number[], needInlayMap?: Pairs): void {
    const takeDown = (): void => {
      this.ask(arrayID, needInlayMap)
      SendItemRuneMsg.__cs__p_role_battlearraygemdown({ arrayID, indexs: slots })
    }
    if (needInlayMap)
      askSurely(takeDown, () => {
        if (!this.stonesOf(arrayID).length) this.requestBattleArrayUpRuneStone(arrayID, needInlayMap)
      })
    else takeDown()
  }

  requestAllTeamDownRuneStone(arrayID: number): void {
    this.ask(arrayID)
    SendItemRuneMsg.__cs__p_role_itemgemalldown({})
  }

  requestRuneStoneComposite(counts: Pairs): void {
    bag().setMonitorAddItem(true)
    this.role.m_isAdd = true
    SendItemRuneMsg.__cs__p_role_itemgemcomposite({ gems: hashMapOf(counts) })
  }

  requestRuneStoneRefinement(gemID: number): void {
    this.role.m_addRune.clear()
    this.role.m_isAdd = true
    SendItemRuneMsg.__cs__p_role_itemgemrefinement({ gemID })
  }

  receiveBattleArrayUpRuneStone(reply: Answer): void {
    if (isRefused(reply, 'Enum_ErrorCode_BattleArrayGemUp_')) return
    if (!this.tellOfIdle()) hint('rune_stone_inlay_success')
    this.showFightValueChange()
    TaskUpdateUtils.updateVOTaskByType(TaskType.inlay)
  }

  receiveBattleArrayDownRuneStone(reply: Answer): void {
    const { asked } = this.role
    const { arrayID, needInlayMap } = asked
    asked.needInlayMap = undefined
    if (isRefused(reply, 'Enum_ErrorCode_BattleArrayGemDown_')) return
    if (needInlayMap)
      SendItemRuneMsg.__cs__p_role_battlearraygemup({ arrayID, gems: hashMapOf(needInlayMap) })
    else {
      this.tellOfIdle()
      this.showFightValueChange()
    }
  }

  responseAllTeamDownRuneStone(reply: Answer): void {
    if (isRefused(reply, 'Enum_ErrorCode_BattleArrayGemDown_')) return
    hint('uninstall_all_runes_hide_tips')
    this.showFightValueChange()
  }

  receiveRuneStoneComposite(reply: PTCL_S_Role_ItemGemComposite): void {
    this.receiveMade(reply, isRefused(reply, 'Enum_ErrorCode_ItemGemComposite_'))
  }

  receiveRuneStoneRefinement(reply: PTCL_S_Role_ItemGemComposite): void {
    this.receiveMade(reply, isRefused(reply))
  }

  private receiveMade({ rewards }: PTCL_S_Role_ItemGemComposite, hasFailed: boolean): void {
    this.role.m_isAdd = false
    if (hasFailed) {
      bag().setMonitorAddItem(false)
      return
    }
    this.event('STONES_MADE')
    showRewards(rewards.toSorted((a, b) => qualityOf(b.dropID) - qualityOf(a.dropID)))
  }

  private ask(arrayID: number, needInlayMap?: Pairs): void {
    this.role.asked = { arrayID, needInlayMap, former: this.stonesOf(arrayID) }
  }

  /** Whoever changes a stone of a school may not know that a rare one needs it. */
  private tellOfIdle(): boolean {
    const { arrayID, former } = this.role.asked
    const now = this.stonesOf(arrayID)
    const works = (stone: ItemGemTableData, among: readonly ItemGemTableData[]): boolean =>
      among.includes(stone) &&
      conditions().some(({ id, condition }) => id === stone.pvpCondAttrID[0] && isMet(condition, among))
    const idle = now.find(stone => works(stone, former) && !works(stone, now))
    if (idle) hint('rune_stone_idle', ItemTableDataUtils.getName(idle.id))
    return !!idle
  }

  private showFightValueChange(): void {
    const { arrayID, former } = this.role.asked
    const gain = this.caculateBattleArrayRuneFightValue(arrayID) - fightValueOfStones(former)
    if (!gain || !BattleArrayTableData.getData(arrayID)?.showFightValue) return
    const text = `${word('legend_stone_info_text_fight_value')}${gain > 0 ? '+' : ''}${gain}`
    HintAttrControl.getInstance().hint(text, gain < 0)
  }
}
