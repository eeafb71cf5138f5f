import { onDemand, panelOnDemand } from '@/common/subloading/onDemand'
import { FightType } from '@/modules/battle/base/fightTypes'
import { matchHooks } from '@/modules/gameMatch/matchHooks'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { waysBack } from '@/modules/home/homeTabs'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import type { VOItemWeapon } from '@/modules/item_datas/VOItemWeapon'
import { confirmed, rewarded } from '@/modules/panels/replies'
import { EntryGroup } from '@/modules/playassemble/entryGroups'
import { addStandingMode } from '@/modules/playassemble/modes'
import { VOPlayAssemble } from '@/modules/playassemble/VOPlayAssemble'
import { MatchRefusal, RecieveMatch } from '@/modules/protocol/match'
import { RecieveRole } from '@/modules/protocol/role'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { go } from '@/modules/utils/go'
import { RoguelikeTableData } from '@/staticdata/pve'
import { RoguelikeEntranceControl } from './main/RoguelikeEntranceControl'
import { TRIAL_TASKS } from './trialRules'
import { VORoguelikeControl } from './vos/VORoguelikeControl'

const openTasks = panelOnDemand(() => import('./chapter_reward/ChapterRewardControl'), 'ChapterRewardControl')
const withArtifact = onDemand(() => import('./artifact/ArtifactInfoControl'))

export function plugIn(): void {
  const store = VORoguelikeControl.getInstance()
  const entrance = RoguelikeEntranceControl.getInstance()
  addStandingMode(EntryGroup.braveTrials, entrance)
  prizePlaces.push(
    { prizes: () => VOTaskControl.getInstance().duePrizesOf(TRIAL_TASKS), open: openTasks },
    { prizes: () => store.duePrizes, open: () => entrance.enterRoguelikePanel() },
  )
  waysBack.braveTrials = () => entrance.isAutoOpen && VOPlayAssemble.getInstance().comeBackTo(entrance)
  matchHooks.setup[FightType.braveTrials] = () => {
    const [chapter] = VOGameMatchControl.getInstance().getMatchParams()
    // Not after a reload, which gives the run up.
    entrance.isAutoOpen ||= !VOGameMatchControl.getInstance().isReconnectBattle
    return { campaignId: RoguelikeTableData.getData(chapter)?.fightID ?? 0 }
  }
  go.artifactInfo = ({ baseData: { id } }) =>
    withArtifact(({ ArtifactInfoControl }) =>
      ArtifactInfoControl.getInstance().openScene(VOItemFactory.createItemDataBy(id) as VOItemWeapon),
    )

  RecieveRole.handle({
    __sc__p_role_roguelikesync: data => store.receiveSync(data),
    __sc__p_role_roguelikebuypower: confirmed('trial_power_bought'),
    __sc__p_role_roguelikereceiveprize: rewarded(),
    __sc__p_role_roguelikeweaponlevelup: rewarded(),
  })
  RecieveMatch.handle({
    __sc__p_match_roguelike_fight: confirmed(undefined, { [MatchRefusal.fightNotOver]: 'refusal_busy' }),
    __sc__p_match_fight({ errorcode }) {
      if (errorcode) store.event('RUN_REFUSED')
    },
  })
}
