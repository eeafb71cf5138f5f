import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Bubble } from '../theme/Bubble'

/** The small menu under a hero of the line-up. */
export const ItemHeroCultivateUse = component(
  {},
  <Bubble padding={14} gap={8}>
    <ButtonSecond name="btn_information" title="UI_describe_136" width={150} height={64} />
    <ButtonMain name="btn_use" title="hero_move" width={150} height={64} />
  </Bubble>,
)
