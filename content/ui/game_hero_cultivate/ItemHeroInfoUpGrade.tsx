import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemAwakeBtn } from './ItemAwakeBtn'
import { ItemHeroCardProgress } from './ItemHeroCardProgress'
import { ItemHeroInfoAttr } from './ItemHeroInfoAttr'

/** The tab on which a hero grows. */
export const ItemHeroInfoUpGrade = component(
  { width: 608, height: 600 },
  <column fill gap={10} justify="between">
    <ItemHeroInfoAttr name="item_attr" />
    <list
      name="awake_skill_list"
      of={ItemAwakeBtn}
      layout="row"
      gap={8}
      scroll={false}
      selection="none"
      height={84}
      sample={4}
    />
    <column gap={8}>
      <ItemHeroCardProgress name="item_cost" />
      <row live gap={16} justify="center" height={76}>
        <ButtonSecond name="btn_use" title="UI_describe_137" width={220} />
        <ButtonMain name="btn_upgrade" sample={{ title: 'hero_level_up' }} width={280} />
      </row>
    </column>
  </column>,
)
