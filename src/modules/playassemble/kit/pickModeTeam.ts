import { TEAM_SIZE } from '@/modules/battle/base/rules'
import { pickTeam, type TeamChoice } from '@/modules/common_choose_hero/pickers'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { PTCL_T_GemIndexData, PTCL_T_HeroIndexData } from '@/modules/protocol/records'
import { HashMap } from '@/utils/HashMap'
import { heroAt } from './showTeam'

interface TeamRecord {
  readonly heroMap: HashMap<number, PTCL_T_HeroIndexData>
  readonly gemMap: HashMap<number, PTCL_T_GemIndexData>
}

interface ModeChoice extends Pick<TeamChoice, 'fightType' | 'disabled' | 'bubble' | 'closing'> {
  /** No team was chosen in this round. */
  readonly isNew: boolean
  /** Nobody is warned of a missing gem. */
  readonly isGemOptional?: boolean
}

/** Opens the picker on the team that the server has told. `send` gets the ids by slot, and the gem's or 0. */
export function pickModeTeam(
  { heroMap, gemMap }: TeamRecord,
  { isNew, isGemOptional, ...choice }: ModeChoice,
  send: (heroMap: HashMap<number, number>, gemID: number) => void,
): void {
  const bag = VOItemControl.getInstance()
  // Made anew for each drawing: a raised hero is a copy, and shows only what it wore when it was made.
  const teamNow = () => heroMap.values.flatMap(hero => heroAt(hero) ?? [])
  const held = teamNow()
  // A new team begins with the gem of the usual line-up.
  const first =
    bag.getItemByStaticId(gemMap.values[0]?.gemID ?? 0) ?? (isNew ? bag.currentBattleArrayGem : undefined)
  let gem = first
  pickTeam({
    ...choice,
    heroIds: Array.from({ length: TEAM_SIZE }, (_, at) => held[at]?.id ?? 0),
    candidates: () => [
      ...teamNow().filter(({ id }) => choice.disabled?.includes(id)),
      ...bag.getHerosArmedGeneral(),
    ],
    gem: {
      isOptional: isGemOptional,
      get: () => gem,
      isUnsent: () => gem !== first,
      set(chosen) {
        gem = chosen
      },
    },
    confirm(heroes) {
      const ids = new HashMap<number, number>()
      for (const [at, { id }] of heroes.entries()) ids.putObj(at, id)
      send(ids, gem?.id ?? 0)
    },
  })
}
