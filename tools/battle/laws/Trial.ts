/*
 * Plays a whole battle from a seed and collects, by law, whatever the laws find wrong with it. The
 * main loop ticks, lets a Finger act for each camp, and now and then cuts the battle to restore or
 * replay it; the laws are asked after each of these steps and at the end. All of it works on the
 * one battle held by the shared controls, so each side trip has to leave behind a battle that can
 * go on. One Dice serves setup, habits and timing, which makes the order of its draws part of what
 * a seed means.
 */
import { Dice } from '../../../server/dice'
import { AIPlayerControl } from '../../../src/modules/battle/base/ai/AIPlayerControl'
import { BattleLoop } from '../../../src/modules/battle/base/BattleLoop'
import type { BattleSetup } from '../../../src/modules/battle/base/BattleSetup'
import { PveBulletControl } from '../../../src/modules/battle/base/bullet/PveBulletControl'
import { chance } from '../../../src/modules/battle/base/chance'
import { CAMPS, TowerState } from '../../../src/modules/battle/base/kinds'
import { later } from '../../../src/modules/battle/base/later'
import { PveMonsterControl } from '../../../src/modules/battle/base/monster/PveMonsterControl'
import { PveReconnectControl } from '../../../src/modules/battle/base/net/PveReconnectControl'
import { PveControl } from '../../../src/modules/battle/base/PveControl'
import type { BattleRecord } from '../../../src/modules/battle/base/record/BattleRecord'
import { hashOfBattle } from '../../../src/modules/battle/base/record/hashOfBattle'
import { PlayerActions } from '../../../src/modules/battle/base/record/PlayerActions'
import { replay } from '../../../src/modules/battle/base/record/replay'
import { TICK_MS } from '../../../src/modules/battle/base/rules'
import { extras } from '../../../src/modules/battle/base/seams/extras'
import { parts } from '../../../src/modules/battle/base/seams/parts'
import { transport } from '../../../src/modules/battle/base/seams/transport'
import { PveSkillEffectControl } from '../../../src/modules/battle/base/skilleffect/PveSkillEffectControl'
import { PveStateControl } from '../../../src/modules/battle/base/state/PveStateControl'
import { PveTowerControl } from '../../../src/modules/battle/base/tower/PveTowerControl'
import { VOPveControl } from '../../../src/modules/battle/base/vos/VOPveControl'
import { PTCL_T_SceneInfo } from '../../../src/modules/protocol/fight'
import { anyBattle, modeOf } from './anyBattle'
import { EnergyBook } from './EnergyBook'
import { Finger } from './Finger'
import { LAWS, latePay, type Reload } from './laws'
import { type BattleLook, lookOfBattle } from './lookOfBattle'
import { keepScene, reloadFrom } from './reload'

/** An hour. */
const MOST_TICKS = 3_600_000 / TICK_MS
/**
 * An average, as is the next: happens draws anew at each tick.
 */
const TICKS_BETWEEN_MOVES = 60
const TICKS_BETWEEN_RELOADS = 1500
/** Between the looks at a calm battle. */
const CALM_TICKS = [100, 23, 37]
const TICKS_TILL_SET_BACK = 150
const FREE_MOVES = 90
/** Where pieces that are yet to merge still pay: those come to an end. */
const MOST_FREE_MOVES = 900
/** Long enough for whatever follows a move by itself. */
const AFTER_MOVE_MS = 100

const loop = BattleLoop.getInstance()

export interface Verdict {
  readonly mode: string
  readonly ticks: number
  readonly reloads: number
  /** By law. */
  readonly faults: ReadonlyMap<string, readonly string[]>
}

/** Plays battles, each of which follows from its seed, and has the laws look at them. */
export class Trial {
  private readonly energy = new EnergyBook()
  private readonly faults = new Map<string, string[]>()
  private setup!: BattleSetup
  private dice = new Dice(0)
  /**
   * Set by the transport's hooks, also when a trial run or a replay reaches a result; such side
   * trips therefore save it and put it back.
   */
  private isDecided = false
  /** So many have been played; those of the loop begin anew with a reload. */
  private ticks = 0

  /**
   * The hooks sit on the shared transport, so the Trial that was made last is the one that hears
   * of results.
   */
  constructor() {
    transport.reportResult = transport.requestRoguelikeEnd = () => {
      this.isDecided = true
    }
  }

  /**
   * Can be called again and again on one Trial, since all that belongs to a single battle is set
   * anew here. The battle is drawn before the finger, and both before play; another order would
   * give other battles for the same seeds.
   */
  judge(seed: number): Verdict {
    let reloads = 0
    this.dice = new Dice(seed)
    this.faults.clear()
    this.setup = anyBattle(seed, this.dice)
    this.isDecided = false
    this.ticks = 0
    const finger = new Finger(this.dice)
    PveControl.getInstance().enterGame(this.setup)
    PveControl.getInstance().begin()
    this.energy.begin()
    // A battle that isn't decided within the hour leaves the loop undecided, which the law of
    // ending reports.
    while (!this.isDecided && this.ticks < MOST_TICKS) {
      this.tick()
      // Goes on until nothing is offered, as one choice may be followed by another offer.
      for (let choice = finger.chooseEquip(); choice; choice = finger.chooseEquip())
        PlayerActions.getInstance().act(choice)
      for (const camp of this.camps) if (this.happens(TICKS_BETWEEN_MOVES)) this.move(finger, camp)
      // The dice are asked first, so a number is drawn at each tick whether or not a reload is
      // possible.
      if (this.happens(TICKS_BETWEEN_RELOADS) && this.canReload()) {
        if (VOPveControl.getInstance().isRoguelikeMod()) this.tryAndRepeat(finger)
        else this.reload(finger)
        reloads++
      }
    }
    const { ticks } = this
    // Looked at before destroy, which ends the battle that the laws are to judge.
    const ended = { isDecided: this.isDecided, look: lookOfBattle() }
    PveControl.getInstance().destroy()
    this.ask(law => law.ended?.(ended))
    // A copy, because the next judge clears the map.
    return { mode: modeOf(seed), ticks, reloads, faults: new Map(this.faults) }
  }

  private tick(): void {
    loop.tick()
    // Only ticks of the main loop count. Side trips tick the loop directly, and so neither use up
    // the hour nor shift the tick told with a fault.
    this.ticks++
    this.ask(law => law.always?.(this.energy))
  }

  private move(finger: Finger, camp: number): void {
    const action = finger.choose(camp)
    if (!action) return
    const count = () => PveTowerControl.getInstance().getTowerArrayByCamp(camp).length
    const piecesBefore = count()
    PlayerActions.getInstance().act(action)
    // The laws that hold at all times are asked here too, so that a fault shows up with the move
    // and not a tick later.
    this.ask(law => [
      ...(law.always?.(this.energy) ?? []),
      ...(law.moved?.({ action, piecesBefore, pieces: count() }) ?? []),
    ])
  }

  /** The battle goes on from its second reload. */
  private reload(finger: Finger): void {
    // Follows two courses from one moment: the uncut battle calmed down, and the battle restored
    // from its scene and then calmed down likewise. Look, hash and scene must be taken before the
    // first calmDown, which clears the field for good.
    const before = lookOfBattle()
    const hash = hashOfBattle()
    const { record } = PlayerActions.getInstance()
    const scene = keepScene()
    const uncut = this.calmDown()
    reloadFrom(scene, this.setup)
    const after = lookOfBattle()
    // Taken from the restored battle. It serves the second reload, the page that is set back, and
    // the battle that goes on at the end.
    const again = keepScene()
    const restored = this.calmDown()
    reloadFrom(again, this.setup)
    const afterTwice = lookOfBattle()
    const reload: Reload = {
      before,
      after,
      afterTwice,
      setBack: this.setBack(again),
      later: [uncut, restored],
    }
    this.ask(law => law.reloaded?.(reload))
    this.moveForFree(finger)
    // Only a battle that didn't itself begin from a scene can be replayed from its record.
    if (!record.setup.isReconnect) this.repeat(record, hash)
    // Free moves, and perhaps a replay, have changed the field; this brings back the moment of the
    // cut.
    reloadFrom(again, this.setup)
    // The energy has jumped with the restored scene, and the book would otherwise call that
    // unexplained.
    this.energy.begin()
  }

  /** Of a battle that is never taken up again. */
  private tryAndRepeat(finger: Finger): void {
    // The hash comes before the free moves, as the replay is measured against that moment. There
    // is no scene to return to, so the battle goes on from the replay.
    const hash = hashOfBattle()
    const { record } = PlayerActions.getInstance()
    this.moveForFree(finger)
    this.repeat(record, hash)
    this.energy.begin()
  }

  /** Up to its first reload a battle follows from its record. */
  private repeat(record: BattleRecord, hash: string): void {
    // The replay may report a result of its own, which must not end the main loop.
    const { isDecided } = this
    PveControl.getInstance().destroy()
    replay(record)
    this.isDecided = isDecided
    this.ask(law => law.repeated?.([hash, hashOfBattle()]))
  }

  /** Some seconds without monsters and robots, so that nothing is left to chance. */
  /** The line was cut, and the page stays: it has gone on for a while when it gets the scene. */
  private setBack(scene: Uint8Array): BattleLook {
    const { isDecided } = this
    for (let tick = 0; tick < TICKS_TILL_SET_BACK; tick++) loop.tick()
    PveReconnectControl.getInstance().recieveSceneInfo(PTCL_T_SceneInfo.decode(scene))
    this.isDecided = isDecided
    return lookOfBattle()
  }

  /**
   * Clears the field of what would set two runs apart, starts chance from the setup's seed and
   * returns looks at fixed moments. Both runs of a reload pass through here, so their looks can be
   * compared one by one. The battle is not usable for the main loop afterwards; the caller
   * restores it from a scene.
   */
  private calmDown(): BattleLook[] {
    const { isDecided } = this
    // A report counts whole points.
    for (const hero of VOPveControl.getInstance().getBattleAllHeroList())
      hero.damageTotal = Math.floor(hero.damageTotal)
    PveReconnectControl.getInstance().rewindGenerators()
    chance.reset(this.setup.chanceSeed)
    extras.areWavesHeld = () => true
    PveStateControl.getInstance().monsterPhase.removeTimer()
    PveStateControl.getInstance().removeBossStateTimer()
    PveBulletControl.getInstance().destroy()
    parts.rollers?.destroy?.()
    PveMonsterControl.getInstance().destroy()
    PveMonsterControl.getInstance().resetSummonMonsterQueue()
    AIPlayerControl.getInstance().setAIPause(true)
    // Nobody strikes at what has gone.
    for (const tower of PveTowerControl.getInstance().getTowerDic().list) {
      if (tower.stateType === TowerState.attack) tower.switchState(TowerState.rest)
      for (const clock of tower.getskillRefresher()) if (clock.keptCD >= clock.cd) clock.activeSkill()
    }
    // The ticks add up: the looks come after 100, 123 and 160 ticks.
    const looks = CALM_TICKS.map(ticks => {
      for (let tick = 0; tick < ticks; tick++) loop.tick()
      return lookOfBattle()
    })
    this.isDecided = isDecided
    // Waves must be let go again, or the battle that goes on would get no more of them.
    extras.areWavesHeld = () => false
    return looks
  }

  /** Time stands still, but for what each move sets going. */
  private moveForFree(finger: Finger): void {
    const camp = this.dice.anyOf(this.camps)
    const gains: number[] = []
    // Makes at least 90 moves, then more while any of the last third still paid, up to 900. If the
    // last payment came with move 70, the last 30 of 90 moves still contain it; at 104 the last 34
    // no longer do, and the loop ends.
    while (gains.length < FREE_MOVES || (gains.length < MOST_FREE_MOVES && latePay(gains).length)) {
      const action = finger.chooseFree(camp)
      // What has come to an end can't make energy grow.
      if (!action) return
      const before = this.energy.gained[camp]
      PlayerActions.getInstance().act(action)
      later.refresh(AFTER_MOVE_MS)
      PveSkillEffectControl.getInstance().refresh(AFTER_MOVE_MS)
      // Only gains count here; energy that was spent in between is not taken off.
      gains.push(this.energy.gained[camp] - before)
    }
    this.ask(law => law.movedForFree?.(gains))
  }

  /** Those that have a player. */
  private get camps(): readonly number[] {
    // Camps count from 1, the players of a setup from 0. A side without heroes makes no moves.
    return CAMPS.filter(camp => this.setup.players[camp - 1].heroes.length)
  }

  /**
   * Puts one question to each law; a law without an answer for that moment gives undefined and is
   * passed over. Faults are added to those found earlier in the same battle.
   */
  private ask(question: (law: (typeof LAWS)[string]) => string[] | undefined): void {
    for (const [name, law] of Object.entries(LAWS)) {
      const found = question(law)
      if (found?.length)
        this.faults.set(name, [
          ...(this.faults.get(name) ?? []),
          ...found.map(fault => `${fault} (tick ${this.ticks})`),
        ])
    }
  }

  /** No scene is taken while a piece is on its way. */
  private canReload(): boolean {
    return (
      !this.isDecided && PveStateControl.getInstance().isPlay() && PveReconnectControl.getInstance().isSettled
    )
  }

  /**
   * Draws one number per call: with 60, one call in sixty says yes on average, at no fixed
   * distance.
   */
  private happens(everyTicks: number): boolean {
    return this.dice.next() < 1 / everyTicks
  }
}
