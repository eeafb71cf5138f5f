import { component } from '#views'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { Contender, outcomes, WinnersCrown } from '../theme/contenders'
import { Card } from '../theme/Panel'
import { ButtonMatchGuessSupport } from './ButtonMatchGuessSupport'

export const ItemMyGuess = component(
  { width: 608, height: 210, controllers: { success: outcomes } },
  <Card row fill padding={[12, 24, 22, 24]}>
    <Contender width={230} on={{ success: { lost: { alpha: 0.45 } } }} />
    <WinnersCrown left={30} top={12} />
    <column grow={1} align="center" gap={18}>
      <ProgressCommon name="progress_hot" width={280} sample={{ title: '8.2K fans' }} />
      <ButtonMatchGuessSupport name="btn_guess" />
    </column>
  </Card>,
)
