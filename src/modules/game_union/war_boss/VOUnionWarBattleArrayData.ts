/*
 * Holds the squads being edited and translates them from the server's record and back. Edits
 * change the squads in place and end in `changed`, which sets `battleArrayBol`; while that is set,
 * incoming war data does not overwrite them. Sending clears it, and the reply to that makes the
 * war data be fetched again, whose arrival puts the server's squads in place.
 */
import { Dispatcher } from '@/engine/Dispatcher'
import type { VoCommonHeroTeamData } from '@/modules/common_choose_hero/pickers'
import { hint } from '@/modules/hint/hint'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { isRefused } from '@/modules/panels/replies'
import {
  type PTCL_S_Sociaty_War_RoleBorrowHeroFromSociaty,
  type PTCL_T_HeroAttrData,
  type PTCL_T_Sociaty_War_BattleArray,
  RecieveSociaty,
  SendSociaty,
} from '@/modules/protocol/sociaty'
import { HashMap } from '@/utils/HashMap'
import { single } from '@/utils/single'
import { VOUnionWarControl } from '../union_battle/VOUnionWarControl'
import { SQUAD_IDS, SQUAD_SIZE } from '../union_battle/warKinds'
import { heroOf } from '../union_rentHero/lentHeroes'
import { perGuild } from '../vo/perGuild'
import { VOUnionBorrowHeroControl } from '../vo/VOUnionBorrowHeroControl'

/** `locked`: it has fought. A hero that is not `isMe` is the borrowed one. */
export interface Squad extends VoCommonHeroTeamData {
  readonly id: number
  readonly heros: (VOItemHero | undefined)[]
  gems?: RealItem
}

const bag = VOItemControl.getInstance

/**
 * The skin and the uuid are written onto the hero afterwards; `entryOf` later sends this uuid back
 * to the server.
 */
function borrowedHeroOf(record: PTCL_T_HeroAttrData): VOItemHero | undefined {
  const hero = heroOf(record)
  if (!hero) return undefined
  hero.m_heroSkinGroupId = record.heroSkinGroupID
  Object.assign(hero.serverData, { uuid: record.heroUUID })
  return hero
}

/** Always three squads of five slots. */
function squadsOf(record?: PTCL_T_Sociaty_War_BattleArray) {
  const lent = record?.borrowHero.values.at(-1)
  // Made once and shared by all slots that hold it, so that it can be found in the squads by
  // comparing objects.
  const borrowed = lent && borrowedHeroOf(lent.heroData)
  const squads = SQUAD_IDS.map((id, before): Squad => {
    const squad = record?.idData.getObj(id)
    const gem = squad?.indexGemData.getObj(0)
    const heros = Array.from({ length: SQUAD_SIZE }, (_, at) => {
      const slot = squad?.indexData.getObj(at)
      // An empty slot stays undefined. An own hero is looked up in the bag by uuid; any other is
      // the borrowed one.
      return slot && (slot.bOwn ? (bag().getItemByUUID(slot.heroData.heroUUID) as VOItemHero) : borrowed)
    })
    return {
      id,
      teamPostion: before + 1,
      locked: !!squad?.bUse,
      heros,
      gems: gem && bag().getItemByUUID(gem.gemUUID),
    }
  })
  return { squads, borrowed, battleArrayBol: false }
}

function entryOf({ heros, gems: gem }: Squad) {
  // Empty slots are left out but the others keep their index: heroes in the first and third slot
  // give the keys 0 and 2.
  const slots = heros.flatMap((hero, at) => {
    const heroData = hero && {
      heroID: hero.id,
      heroLevel: hero.serverData.level,
      heroUUID: hero.serverData.uuid,
    }
    return hero ? [[at, { bOwn: hero.isMe, heroData }] as const] : []
  })
  const worn = gem && {
    gemID: gem.id,
    gemUUID: gem.serverData.uuid,
    level: gem.serverData.level,
    star: gem.serverData.star,
  }
  // The gem goes under key 0, where `squadsOf` reads it. Without a gem the map is sent empty.
  return { indexdata: HashMap.of(slots), gemIdData: HashMap.of(worn ? [[0, worn]] : []) }
}

/** The squads as the player edits them. The server's take their place whenever nothing waits to be sent. */
export class VOUnionWarBattleArrayData extends Dispatcher<'CHANGE_UNION_WAR_BATTLE_ARRAY'> {
  static readonly getInstance = single(() => new VOUnionWarBattleArrayData().takeReplies())

  private readonly war = VOUnionWarControl.getInstance()
  private readonly held = perGuild(() => squadsOf())

  get squads(): readonly Squad[] {
    return this.held.squads
  }

  get borrowed(): VOItemHero | undefined {
    return this.held.borrowed
  }

  /** The first that has not fought, once the walk has passed a hero. */
  get defaultSquad(): Squad {
    // With the first squad empty, the second filled but locked and the third open, the third is
    // taken, even if it is empty. If no squad has a hero, or none from the first filled one on is
    // open, it is the first squad.
    const firstFilled = this.squads.findIndex(({ heros }) => heros.some(Boolean))
    return (
      this.squads.find(({ locked }, at) => !locked && firstFilled >= 0 && at >= firstFilled) ?? this.squads[0]
    )
  }

  /** Into the first empty slot. An own hero may stand in several squads, the borrowed one in one. */
  unionWarBossHeroGoBattle({ heros }: Squad, hero: VOItemHero): void {
    // Compares objects, whereas the check for repeats compares ids, so an own hero and a borrowed
    // one of the same id cannot share a squad.
    const isTaken = !hero.isMe && this.squads.some(squad => squad.heros.includes(hero))
    if (heros.some(other => other?.id === hero.id)) hint('txt_union_war_battle_array_no_repeat')
    else if (isTaken) hint('union_war_borrowed_in_use')
    else if (!heros.includes(undefined)) hint('hero_picker_full')
    else {
      heros[heros.indexOf(undefined)] = hero
      this.changed()
    }
  }

  takeOut({ heros }: Squad, hero: VOItemHero): void {
    // The hero has to be the very object that stands in the squad. The slot is emptied, not
    // removed, so the others keep their places.
    heros[heros.indexOf(hero)] = undefined
    this.changed()
  }

  /** By the squads' positions. */
  setGems(gems: ReadonlyMap<number, RealItem | undefined>): void {
    // A squad whose position is not in the map loses its gem, so the map must name all gems that
    // are to stay.
    for (const squad of this.squads) squad.gems = gems.get(squad.teamPostion)
    this.changed()
  }

  /** All squads with their gems, also the emptied ones; nothing if none has changed. */
  requestC_Sociaty_War_RoleSetBattleArray(): void {
    if (!this.held.battleArrayBol) return
    // Cleared before sending, so that the server's squads can take over afterwards; an edit made
    // while the reply is awaited sets it again and is kept.
    this.held.battleArrayBol = false
    SendSociaty.__cs__p_sociaty_war_rolesetbattlearray({
      iddata: HashMap.of(this.squads.map(squad => [squad.id, entryOf(squad)])),
    })
  }

  private changed(): void {
    this.held.battleArrayBol = true
    this.event('CHANGE_UNION_WAR_BATTLE_ARRAY')
  }

  private takeOver(): void {
    if (!this.held.battleArrayBol)
      Object.assign(this.held, squadsOf(this.war.data.unionWarRoleGetBossData?.battleArray))
    this.event('CHANGE_UNION_WAR_BATTLE_ARRAY')
  }

  private takeReplies(): this {
    RecieveSociaty.handle({
      __sc__p_sociaty_war_rolegetbossdata: () => this.takeOver(),
      __sc__p_sociaty_war_rolesetbattlearray: reply => {
        isRefused(reply)
        // A new war may have begun meanwhile, which sends the borrowed hero home.
        this.war.requestC_Sociaty_War_RoleGetData()
      },
    })
    VOUnionBorrowHeroControl.getInstance().on(
      'HERO_BORROWED',
      this,
      ({ borrowHero }: PTCL_S_Sociaty_War_RoleBorrowHeroFromSociaty) => {
        // Borrowing alone is no edit: the squads and `battleArrayBol` stay as they are, and there
        // is nothing to send until the hero is put into a slot.
        this.held.borrowed = borrowedHeroOf(borrowHero.values.at(-1)!.heroData)
        this.event('CHANGE_UNION_WAR_BATTLE_ARRAY')
      },
    )
    // War data may have come before this object was made, so what is already there is taken at
    // once.
    this.takeOver()
    return this
  }
}
