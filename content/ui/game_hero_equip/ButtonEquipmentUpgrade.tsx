import { icon } from '../../art/icons'
import { captionButton } from '../theme/buttons'
import { pressed } from '../theme/pages'
import { Caption, Lacking } from '../theme/texts'

/** Levels a relic; tells how much of the material there is, and how much it takes, or what else it waits for. */
export const ButtonEquipmentUpgrade = captionButton({
  tint: 'green',
  width: 340,
  controllers: { num: ['lacking', 'enough', 'no matter'] },
  children: (
    <>
      <Caption name="title" size={28} sample="relic_upgrade" on={pressed} />
      <loader
        name="icon"
        width={38}
        height={38}
        sample={icon('relic-shard', 38)}
        show={{ num: ['lacking', 'enough'] }}
        on={pressed}
      />
      <Caption name="txt_num" size={24} sample="52/50" show={{ num: 'enough' }} on={pressed} />
      <Lacking name="txt_num_red" size={24} sample="44/50" show={{ num: 'lacking' }} on={pressed} />
    </>
  ),
})
