import { onDemand } from '@/common/subloading/onDemand'
import { TypeMatching } from '@/consts/TypeMatching'

const withMatching = onDemand(() => import('../panel_matching/MatchingControl'))

export const openCooperation = (): void =>
  withMatching(({ MatchingControl }) =>
    MatchingControl.getInstance().showScene(TypeMatching.MATCH_TYPE_COOPER),
  )
