/*
 * Shows the boss's life and remaining time during the fight, and adds the boss's files and a
 * bounty's emblem for the end. One `block` serves three fight types: while shown it redraws itself
 * from `VOPveUnionBossControl` on a timer, so nothing has to notify it of damage.
 */
import { secondsUntil } from '@/common/time/serverClock'
import { timer } from '@/engine/Timer'
import { UI_ItemUnionBossInfo } from '@/guicode/viewuicode/game_fight_coopertion'
import { CSVMonsterData } from '@/staticdata/monsters'
import { TimeUtils } from '@/utils/TimeUtils'
import { FightType } from '../../base/fightTypes'
import { VOPveControl } from '../../base/vos/VOPveControl'
import { type CoopBlock, coopHudHooks } from '../../battle_pve/figth_ui/coopHudHooks'
import { BattleFiles } from '../../loading/BattleFiles'
import { coopEndHooks } from '../../public_ui/panel_pvp_end_cooperation/coopEndHooks'
import { colourOfLife, lifeBars } from '../vos/lifeBars'
import { VOPveUnionBossControl } from '../vos/VOPveUnionBossControl'

const LOOK_MS = 100
/** Over the result of a bounty whose boss got away. */
const ESCAPED_EMBLEM = 10013

const boss = VOPveUnionBossControl.getInstance

function secondsLeft(): number {
  const { endTime } = VOPveControl.getInstance()
  // A single battle, or one without an end time, goes by the battle's own clock. Others count down
  // to the end time on the server's clock.
  return boss().isSingle() || !endTime ? boss().secondsLeft : secondsUntil(endTime)
}

function draw(view: UI_ItemUnionBossInfo): void {
  const row = CSVMonsterData.getData(boss().initData?.fightBossID ?? 0)
  // Without a boss or its row the view hides, but the timer keeps looking and shows it once there
  // is one.
  view.visible = !!row
  if (!row) return
  const { bar, lifeNum } = lifeBars(boss().hp_really, row.lifeHpNum)
  const { m_progress_blood: blood } = view
  view.m_loader_icon.url = row.bossIconSmall
  // Rounded up, so 0.3 seconds still reads as 1, and a time that has run out stays at 0.
  view.m_text_time.text = TimeUtils.formater(Math.max(0, Math.ceil(secondsLeft())), 'mm:ss')
  // `lifeNum` counts from 0, so 0 reads as x1.
  view.m_text_life_num.text = `x${lifeNum + 1}`
  // A row that doesn't divide the life into bars gets one bar for the whole of it.
  blood.max = row.lifeHpNum || boss().initData!.bossMaxHP
  blood.value = Math.ceil(bar)
  blood.c_color.selectedIndex = colourOfLife(lifeNum + 1, blood.c_color.pageCount)
}

const block: CoopBlock<UI_ItemUnionBossInfo> = {
  view: UI_ItemUnionBossInfo,
  hidesWaves: true,
  shown(view) {
    draw(view)
    // The view is the timer's owner, which is how `hidden` finds and stops the loop.
    timer.loop(LOOK_MS, view, () => draw(view))
  },
  hidden: view => timer.clearAll(view),
}

export function plugIn(): void {
  for (const fightType of [FightType.unionBoss, FightType.unionWarBoss, FightType.bountyBoss])
    coopHudHooks.blocks[fightType] = block
  coopEndHooks.endings[FightType.bountyBoss] = {
    ...coopEndHooks.endings[FightType.bountyBoss],
    // An ending without any entry counts as an escape too.
    emblem: ({ bossRewardOrder }) => (bossRewardOrder.values[0]?.isKill ? undefined : ESCAPED_EMBLEM),
  }
}

export function files() {
  const wanted = new BattleFiles()
  // Asks `findBoss` rather than `initData`, which is filled only when `resetData` runs.
  const found = boss().findBoss()
  if (!found) return []
  wanted.addMonster(found.fightBossID)
  wanted.addAssetBone(ESCAPED_EMBLEM)
  return wanted.list
}
