import { heldHero } from '@/modules/herocultivatemain/vos/heroLists'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { rowBy } from '@/modules/utils/shapes'
import { BossRewardOrderHeroTableData, type BossRewardOrderInfoTableData } from '@/staticdata/shop'

const armyRow = rowBy(BossRewardOrderHeroTableData, 'id')

const levelOwned = (heroID: number): number =>
  VOItemControl.getInstance().getItemByStaticId(heroID)?.serverData.level ?? 0

/** The captain's next level takes no further cards. */
const canGrow = (heroID: number): boolean => heldHero(heroID)?.levelupInfo?.count === 0

export type Army = ReturnType<typeof armiesOf>[number]

/** A hero that the player has raised further comes at its own level. The first is the captain, whom they must own. */
export const armiesOf = ({ unlockHero }: BossRewardOrderInfoTableData) =>
  unlockHero.map(({ heroTableID: id, lockLevel }) => {
    const { heros } = armyRow(id)!
    const owned = levelOwned(heros[0].heroID)
    return {
      id,
      lockLevel,
      levelsMissing: Math.max(0, lockLevel - owned),
      lockType: !owned
        ? 'captain missing'
        : owned >= lockLevel
          ? 'ready'
          : canGrow(heros[0].heroID)
            ? 'captain can grow'
            : 'captain too weak',
      heros: heros.map(({ heroID, heroLevel }) => ({
        heroID,
        heroLevel: Math.max(heroLevel, levelOwned(heroID)),
      })),
    } as const
  })

/** The hardest for which an army is ready. */
export const getDefaultDegree = (bosses: readonly BossRewardOrderInfoTableData[]): number =>
  Math.max(
    0,
    bosses.findLastIndex(boss => armiesOf(boss).some(({ lockType }) => lockType === 'ready')),
  )
