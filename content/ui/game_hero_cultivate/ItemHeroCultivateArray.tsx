import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { groove } from '../../art/frames'
import { ItemBtnTeam } from '../basic_component/ItemBtnTeam'
import { ItemFightValueRight } from '../basic_component/ItemFightValueRight'
import { Caption, Quiet } from '../theme/texts'
import { ItemHeroCultivateListHero } from './ItemHeroCultivateListHero'
import { ItemHeroCultivateRow } from './ItemHeroCultivateRow'
import { ItemHeroCultivateSlot } from './ItemHeroCultivateSlot'

const FIVE = [1, 2, 3, 4, 5]
const placing = { mode: 'placing' }

/** The line-up over all other heroes; or over the one card that is being placed. */
export const ItemHeroCultivateArray = component(
  {
    width: 608,
    height: 790,
    controllers: { mode: ['browsing', 'placing'], found: ['heroes', 'none'] },
    transitions: {
      use: [{ child: 'coordinates', property: 'move', ms: 320, from: [0, 260], to: [0, 0], ease: 'backOut' }],
    },
    sample: [{}, { pages: placing }],
  },
  <column fill>
    <column padding={[10, 10, 10, 10]} gap={8}>
      <image fill src={groove()} />
      <row gap={4}>
        {FIVE.map(at => (
          <ItemBtnTeam
            name={`btn_index${at}`}
            width={70}
            height={60}
            pages={{ index: `team ${at}` }}
            on={{ mode: { placing: { touchable: false, alpha: 0.6 } } }}
          />
        ))}
        <row grow={1} />
        <ItemFightValueRight name="itemFightValue" />
      </row>
      <row justify="between">
        {FIVE.map(at => (
          <ItemHeroCultivateSlot name={`slot_${at}`} />
        ))}
      </row>
    </column>
    <stack grow={1}>
      <list
        name="list_have_hero"
        of={ItemHeroCultivateRow}
        selection="none"
        fill
        padding={[10, 0, 0, 0]}
        sample={2}
        show={{ mode: 'browsing' }}
      />
      <Quiet
        text={['没有其他这类英雄', 'No others like these']}
        align="center"
        left={0}
        right={0}
        top={300}
        size={26}
        show={{ mode: 'browsing', found: 'none' }}
      />
      <graph name="away" fill opacity={0} show={placing} />
      <image center="x" top={0} src={glow()} width={340} height={340} show={placing} />
      <ItemHeroCultivateListHero name="coordinates" center="x" top={80} show={placing} />
      <Caption text="hero_page_place" left={0} right={0} top={310} height={44} show={placing} />
    </stack>
  </column>,
)
