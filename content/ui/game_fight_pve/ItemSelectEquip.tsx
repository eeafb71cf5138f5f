import { button } from '#views'
import { card, plate } from '../../art/frames'
import { Card } from '../theme/Panel'
import { Body, Caption, Heading } from '../theme/texts'
import { ItemHeroFace } from './ItemHeroFace'
import { ItemPveEquipIcon } from './ItemPveEquipIcon'

const [fresh, upgrade] = ['new piece', 'upgrades a piece in the bag'] as const

/** A piece on offer: what it does, and for which heroes of the deck. */
export const ItemSelectEquip = button(
  { width: 584, height: 196, press: 0.97, controllers: { is_upgrade: [fresh, upgrade] } },
  <Card
    row
    fill
    gap={16}
    padding={[12, 18, 20, 18]}
    looks={{ is_upgrade: { [upgrade]: { src: card('lit') } } }}
  >
    <column width={112} gap={8} align="center">
      <ItemPveEquipIcon name="item_equip" />
      <stack width={112} height={34}>
        <image fill src={plate('green')} on={{ is_upgrade: { [upgrade]: { src: plate('gold') } } }} />
        <Caption
          text={['新装备', 'New']}
          size={20}
          width={100}
          height={28}
          on={{ is_upgrade: { [upgrade]: { text: ['升级', 'Upgrade'] } } }}
        />
      </stack>
    </column>
    <column live grow={1} justify="center" gap={2}>
      <row alignSelf="stretch" height={44}>
        <Heading name="txt_name" sample={['专注透镜', 'Lens of Focus']} grow={1} height={44} />
        <list
          name="list_hero"
          of={ItemHeroFace}
          layout="row"
          align="end"
          gap={-4}
          scroll={false}
          selection="none"
          width={196}
          height={42}
          touchable={false}
          sample={2}
        />
      </row>
      <Body
        name="txt_des"
        sample={['战士暴击率 +12%', 'Warriors: +12% crit rate']}
        size={22}
        fit="height"
        most={116}
        alignSelf="stretch"
      />
    </column>
  </Card>,
)
