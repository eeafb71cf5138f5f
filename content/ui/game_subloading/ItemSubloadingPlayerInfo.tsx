import { component } from '#views'
import { FIGHT_RULES } from '../../../src/modules/battle/base/fightTypes'
import { banner } from '../../art/frames'
import { icon } from '../../art/icons'
import { title } from '../../art/titles'
import { fightTypes, pageLooks } from '../theme/pages'
import { ItemSubloadingPlayer } from './ItemSubloadingPlayer'
import { ItemSubloadingRoleInfo } from './ItemSubloadingRoleInfo'

/** Battles in which the other player is a partner. */
const partnerFights = fightTypes.filter((_, type) => FIGHT_RULES[type]?.mode === 'cooperation')

const versus = title('VS', 88, 'latin')

/** Both players before a network battle: the own side below, as on the board, the opponent or partner above. */
export const ItemSubloadingPlayerInfo = component(
  {
    width: 580,
    height: 520,
    passThrough: true,
    controllers: { fight_type: fightTypes },
    sample: [{ pages: { fight_type: 'versus quick match' } }, { pages: { fight_type: 'co-op' } }],
  },
  <column gap={16}>
    <row grow={1} padding={[0, 24, 8, 24]} gap={16} justify="center">
      <image
        fill
        src={banner('red')}
        on={pageLooks('fight_type', partnerFights, () => ({ src: banner('green') }))}
      />
      <ItemSubloadingRoleInfo name="item_player_info_other" />
      <ItemSubloadingPlayer name="item_player_other" />
    </row>
    <row grow={1} padding={[0, 24, 8, 24]} gap={16} justify="center">
      <image fill src={banner('blue')} />
      <ItemSubloadingPlayer name="item_player_me" />
      <ItemSubloadingRoleInfo name="item_player_info_me" />
    </row>
    <image
      center
      src={versus}
      on={pageLooks('fight_type', partnerFights, () => ({ src: icon('handshake', 120) }))}
    />
  </column>,
)
