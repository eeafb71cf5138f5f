import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { bubble } from '../../art/frames'
import { ButtonExchange } from '../basic_component/ButtonExchange'
import { ButtonLeft } from '../basic_component/ButtonLeft'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonRight } from '../basic_component/ButtonRight'
import { Card } from '../theme/Panel'
import { Caption, Heading, Note } from '../theme/texts'
import { ItemHeroFigure } from './ItemHeroFigure'
import { ItemHeroSkinCell } from './ItemHeroSkinCell'
import { ItemHeroSkinEffect } from './ItemHeroSkinEffect'

const SKIN_GAP = 10

/** A hero's skins: the chosen one alive beside what it gives, over a strip of all. */
export const ItemHeroInfoSkin = component(
  { width: 608, height: 600, controllers: { talk: ['silent', 'speaking'] } },
  <Card fill gap={6} justify="between" padding={[16, 14, 24, 14]}>
    <row gap={12}>
      <stack>
        <loader
          name="loader_stage"
          center
          sample={glow('#7fa4ff', 340)}
          width={290}
          height={290}
          touchable={false}
        />
        <list
          name="hero_list"
          of={ItemHeroFigure}
          layout="row"
          gap={0}
          scroll="horizontal"
          width={270}
          height={290}
          sample={[{ pages: { light: 'off' } }]}
        />
      </stack>
      <column grow={1} gap={4}>
        <Heading name="txt_name" sample="Holiday Penguin" height={42} />
        <Note name="txt_time" sample="Time left: 6d 23h" height={28} />
        <list name="list_arrt" of={ItemHeroSkinEffect} scroll={false} height={236} sample={3} />
      </column>
      <stack left={20} top={-4} width={230} height={52} show={{ talk: 'speaking' }}>
        <image fill src={bubble()} />
        <Caption name="txt_talk" sample="hero_skin_worn" size={22} width={210} height={40} />
      </stack>
    </row>
    <row justify="between" height={116}>
      <ButtonLeft name="btn_left" />
      <list
        name="item_list"
        of={ItemHeroSkinCell}
        layout="row"
        gap={SKIN_GAP}
        scroll="horizontal"
        padding={[12, 0, 12, 0]}
        width={5 * 84 + 4 * SKIN_GAP}
        height={116}
        sample={5}
      />
      <ButtonRight name="btn_right" />
    </row>
    <row live gap={16} justify="center" height={76}>
      <ButtonExchange name="btn_exchange" width={240} />
      <ButtonMain name="btn_equip" sample={{ title: 'hero_skin_wear' }} width={260} />
    </row>
  </Card>,
)
