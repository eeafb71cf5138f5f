import type { WordKey } from '@/globals/words'
import { perRole } from '@/modules/gamestate/perRole'
import { hint } from '@/modules/hint/hint'
import { askSurely } from '@/modules/home/askSurely'
import type { VOHeroEquip } from '@/modules/item_datas/VOHeroEquip'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { ItemEquipForgeTableDataUtils } from '@/modules/utils/equipment'
import { single } from '@/utils/single'
import { sumOf } from '@/utils/sumOf'
import { amountOf, type HeroAttribute, summed } from '../../growth'
import { heldHero } from '../../vos/heroLists'
import { positionsOf, VoItemHeroEquipBagControl } from './VoItemHeroEquipBagControl'
import { SlotState, type VoItemHeroEquipData } from './VoItemHeroEquipData'
import { VoItemHeroEquipServer } from './VoItemHeroEquipServer'

/** What a piece gives: by its level, or by another row of its kind, and by its stars. */
export const attributesOfPiece = (piece: VOHeroEquip, level = piece.levelData): HeroAttribute[] =>
  summed(level?.attr, ItemEquipForgeTableDataUtils.getItemEquipForgeEquipTab(piece.id, piece.starLevel)?.attr)

export const fightValueOfPiece = ({ equipTabData, levelData }: VOHeroEquip): number =>
  (equipTabData?.baseFightValue ?? 0) + (levelData?.fightValue ?? 0)

/** By hero and position. */
type Outfits = Map<VOItemHero, Map<number, VOHeroEquip>>

/**
 * A borrowed hero wears what its owner gave it; one that has left the bag wears nothing. One that a mode has raised gets
 * what fits at its own level.
 */
const ownOf = (team: readonly VOItemHero[]): VOItemHero[] =>
  team.flatMap(hero => (hero.isMe && heldHero(hero.id)) || [])

const bag = () => VoItemHeroEquipBagControl.getInstance()
const server = () => VoItemHeroEquipServer.getInstance()

/** What heroes wear. Wearing the best takes two requests: all comes off, and after that reply the best goes on. */
export class VoItemHeroEquipControl {
  static readonly getInstance = single(() => new VoItemHeroEquipControl())

  private readonly role = perRole(() => ({
    /** Waits for the reply that all its things are off, and is then dressed in the best. */
    m_resetStrong: undefined as VOItemHero | undefined,
    m_heroTeam: undefined as readonly VOItemHero[] | undefined,
    /** By hero: what the things were worth that a team took off last. */
    worth: new Map<number, number>(),
    /** The positions that the one hero gains at. */
    m_autoWearPos: [] as readonly number[],
    /** Who was dressed anew last, and what they wore before. */
    dressed: [] as readonly VOItemHero[],
    former: [] as readonly VOHeroEquip[],
  }))

  getHeroEquipDataByHeroBase(hero: VOItemHero): VoItemHeroEquipData[] {
    const worn = hero.wornPieces()
    return positionsOf(hero.id).map(row => {
      const piece = worn.find(({ equipTabData }) => equipTabData?.pos === row.pos)
      const isOpen = hero.serverData.level >= row.level
      return {
        m_type: row.pos,
        m_state: isOpen ? SlotState[piece ? 'worn' : 'empty'] : SlotState.locked,
        m_heroBaseData: hero,
        m_equipPosTab: row,
        m_equipBaseData: piece,
        m_hasEquip: bag().curEquipPosHasEquipWear(row.pos, hero.heroData?.heroJob ?? 0),
        m_hasChange: isOpen && bag().isItemEquipHasChange(hero, row.pos, piece),
      }
    })
  }

  /** Only for what `dealTeamEquipUpAndDown` can do. */
  getTeamRedPoint(team: readonly VOItemHero[]): boolean {
    return ownOf(team).some(hero => this.getEquipRedPoint(hero))
  }

  getEquipRedPoint(hero: VOItemHero): boolean {
    return this.getHeroEquipDataByHeroBase(hero).some(slot => slot.m_hasChange)
  }

  getHeroEquipAttributes(hero: VOItemHero): HeroAttribute[] {
    return summed(...hero.wornPieces().map(piece => attributesOfPiece(piece)))
  }

  getHeroEquipFightValueByHero(hero: VOItemHero): number {
    return sumOf(hero.wornPieces(), fightValueOfPiece)
  }

  /** Quality comes before levels, so a new piece may be worth less until those of the old one have moved on. */
  tellOfGrowth(otherwise?: WordKey): void {
    const { dressed, former } = this.role
    const isLeft = former.some(({ serverData: { owner, level, star } }) => owner.isZero() && level + star > 0)
    const now = summed(...dressed.map(hero => this.getHeroEquipAttributes(hero)))
    const before = summed(...former.map(piece => attributesOfPiece(piece)))
    const isWeaker = before.some(({ type, value }) => value > amountOf(now, type))
    if (isLeft && isWeaker) hint('equip_starts_fresh')
    else if (otherwise) tellOfFreeGear(dressed, otherwise)
  }

  private remember(heroes: readonly VOItemHero[]): void {
    this.role.dressed = heroes
    this.role.former = heroes.flatMap(hero => hero.wornPieces())
  }

  // --- one hero ---

  takeAllOff(hero: VOItemHero): void {
    this.role.m_resetStrong = undefined
    if (hero.wornPieces().length) server().requestEquipPosAllDown(hero)
    else hint('item_hero_equip_pos_all_dowm_tips')
  }

  wearTheBest(hero: VOItemHero): void {
    const slots = this.getHeroEquipDataByHeroBase(hero)
    const wanting = slots.filter(slot => slot.m_hasChange)
    if (wanting.length) {
      this.remember([hero])
      this.role.m_resetStrong = hero
      this.role.m_autoWearPos = wanting.map(slot => slot.m_type)
      server().replaced = wanting.flatMap(slot => slot.m_equipBaseData ?? [])
      this.undress([hero], () => server().requestEquipPosAllDown(hero))
    } else if (slots.some(slot => slot.m_state === SlotState.empty)) this.tellWhyNaked([hero])
    else tellOfFreeGear([hero], 'item_hero_equip_all_up_success_tips')
  }

  /** At the reply to taking all off one hero. */
  afterAllDown(isDone: boolean): void {
    const hero = this.role.m_resetStrong
    this.role.m_resetStrong = undefined
    if (!isDone) return
    const best = hero && bag().getHeroEquipAllUpMap(hero, this.getHeroEquipDataByHeroBase(hero))
    if (!best) hint('item_hero_equip_all_down_success_tips')
    else if (!best.size) hint('item_hero_equip_pos_all_up_tips')
    else {
      server().m_cacheAllUpData = this.role.m_autoWearPos.flatMap(pos => best.get(pos) ?? [])
      server().requestEquipPosAllUp(hero, best)
    }
  }

  // --- a team ---

  /** With 1 the heroes get the best that there is; with 0 they take all off. */
  dealTeamEquipUpAndDown(team: readonly VOItemHero[], wear: 0 | 1): void {
    const held = ownOf(team)
    const dressed = held.filter(hero => hero.wornPieces().length)
    if (dressed.length)
      this.role.worth = new Map(dressed.map(hero => [hero.id, this.getHeroEquipFightValueByHero(hero)]))
    // Whom the player has equipped best chooses first, and so keeps what was made for it, or gets it back.
    const worthOf = ({ id }: VOItemHero): number => this.role.worth.get(id) ?? 0
    const heroes = held.toSorted((a, b) => worthOf(b) - worthOf(a))
    this.role.m_heroTeam = wear && dressed.length ? heroes : undefined
    this.remember(heroes)
    const takeOff = (): void => server().requestHeroGroupEquipAllDown(dressed)
    if (dressed.length && wear) this.undress(heroes, takeOff)
    else if (dressed.length) takeOff()
    else if (wear) this.dress(heroes)
    else hint('item_hero_equip_pos_all_dowm_tips')
  }

  /** At the reply to taking all off a team. */
  afterTeamDown(isDone: boolean): void {
    const team = this.role.m_heroTeam
    this.role.m_heroTeam = undefined
    if (isDone && team) this.dress(team)
    else if (isDone) hint('item_hero_equip_all_down_success_tips')
  }

  /** Only to be dressed anew: nobody stays naked because the connection was lost for good between the two steps. */
  private undress(heroes: readonly VOItemHero[], takeOff: () => void): void {
    askSurely(takeOff, () => {
      const naked = ownOf(heroes).filter(hero => !hero.wornPieces().length)
      if (naked.length) this.dress(naked)
    })
  }

  /** Each gets its own suit before anybody chooses among the rest, or others would take its pieces. */
  private dress(team: readonly VOItemHero[]): void {
    const reserved = new Set<VOHeroEquip>()
    const outfits: Outfits = new Map(team.map(hero => [hero, new Map()]))
    for (const isSuitsTurn of [true, false])
      for (const [hero, outfit] of outfits) {
        const slots = this.getHeroEquipDataByHeroBase(hero).filter(({ m_type: pos }) =>
          isSuitsTurn ? bag().getSuitEquipByPostion(hero, pos, reserved) : !outfit.has(pos),
        )
        for (const [pos, piece] of bag().getHeroEquipAllUpMap(hero, slots, reserved)) {
          outfit.set(pos, piece)
          reserved.add(piece)
        }
      }
    this.share(outfits, reserved)
    for (const [hero, outfit] of outfits) if (!outfit.size) outfits.delete(hero)
    if (outfits.size) server().requestHeroGroupEquipAllUp(outfits)
    else this.tellWhyNaked(team)
  }

  private tellWhyNaked(team: readonly VOItemHero[]): void {
    const waiting = team
      .flatMap(hero => this.getHeroEquipDataByHeroBase(hero))
      .filter(slot => slot.m_state === SlotState.locked && slot.m_hasEquip)
    if (waiting.length) hint('equip_fits_later', Math.min(...waiting.map(slot => slot.m_equipPosTab.level)))
    else if (team.length) tellOfFreeGear(team, bag().noneFits)
    else hint('hero_picker_incomplete')
  }

  /** Some weapons fit all jobs, most only one: who got none takes that of a teammate who has another one to wear. */
  private share(outfits: Outfits, reserved: Set<VOHeroEquip>): void {
    const bestAt = (hero: VOItemHero, pos: number) =>
      bag().getHeroEquipAllUpMap(hero, this.getHeroEquipDataByHeroBase(hero), reserved).get(pos)
    for (const [hero, outfit] of outfits)
      for (const { m_type: pos, m_state } of this.getHeroEquipDataByHeroBase(hero)) {
        if (m_state === SlotState.locked || outfit.has(pos)) continue
        const giver = [...outfits].find(
          ([other, theirs]) => mayGoTo(theirs.get(pos), other, hero) && bestAt(other, pos),
        )
        if (!giver) continue
        const [other, theirs] = giver
        const instead = bestAt(other, pos)!
        outfit.set(pos, theirs.get(pos)!)
        theirs.set(pos, instead)
        reserved.add(instead)
      }
  }
}

/** Who replaces a hero leaves its gear on it, and would take the free rest for the best that there is. */
function tellOfFreeGear(heroes: readonly VOItemHero[], otherwise: WordKey): void {
  hint(bag().isBetterWornByOthers(heroes) ? 'equip_worn_by_others' : otherwise)
}

/** Whether a piece fits another hero too, and isn't of its wearer's own suit. */
const mayGoTo = (piece: VOHeroEquip | undefined, wearer: VOItemHero, { heroData }: VOItemHero): boolean =>
  !!piece?.equipTabData?.heroGroup.includes(heroData?.heroJob ?? 0) &&
  piece.m_suitTab?.specialHero !== wearer.id
