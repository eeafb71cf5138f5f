import { report } from '@/engine/report'
import type { Component } from '../Component'
import type { TextField } from '../TextField'
import type { UIObject } from '../UIObject'
import { EventUIExtension } from './EventUIExtension'
import type { IComponentPlug } from './IComponentPlug'
import type { ITween } from './tween/ITween'
import { TweenControl } from './tween/TweenControl'

/**
 * A number between buttons: "btn_plugs_left" and "btn_plugs_right" change it by one, or "btn_plugs_left2" and
 * "btn_plugs_right2" by many. With long press on, a held button goes on by itself.
 */
export class UINumericInput implements IComponentPlug, ITween {
  static readonly STATE_LEFT_1 = 1
  static readonly STATE_RIGHT_1 = 2
  static readonly STATE_LEFT_2 = 3
  static readonly STATE_RIGHT_2 = 4

  m_currentValue = 0
  m_minValue = 1
  m_maxValue = 100
  /** On: beyond one bound it goes on at the other. */
  m_enableRepeat = false
  /** Shows "6/20" in place of "6". */
  isShowMaxText = false
  /** Steps of held buttons, and the first step of the buttons for many. */
  m_valueSpeed = 1
  m_valueManySpeed = 100
  m_manyTimesSpeed = 100
  /** Milliseconds until a held button goes on, and between its steps. */
  m_downDelayTime = 300
  m_valueInterval = 100
  /** The value after the check before. */
  m_oldValue = 0

  private component!: Component
  private title: TextField | undefined
  /** States of the buttons that are held, the latest last. */
  private readonly held: number[] = []
  private wait = 0

  resetComponent(component: Component): void {
    const title = component.getChild<TextField>('txt_plugs_title')
    const [left, right, otherLeft, left2, right2] = ['left', 'right', 'left_1', 'left2', 'right2'].map(name =>
      component.getChild(`btn_plugs_${name}`),
    )
    const byOne = left && right
    if (!title || !(byOne || (left2 && right2))) {
      const found = { title, left, right, left2, right2 }
      report.error('UINumericInput 组件需要的基础控件不能为null', found)
      return
    }
    this.component = component
    this.title = title
    this.bind(byOne ? left : left2, byOne ? UINumericInput.STATE_LEFT_1 : UINumericInput.STATE_LEFT_2)
    this.bind(byOne ? right : right2, byOne ? UINumericInput.STATE_RIGHT_1 : UINumericInput.STATE_RIGHT_2)
    this.bind(otherLeft, UINumericInput.STATE_LEFT_1)
    this.show()
  }

  getCurrentValue(): number {
    return this.m_currentValue
  }

  setValue(value: number): void {
    this.m_currentValue = value
    this.check(false)
  }

  setMinValue(value: number): void {
    this.m_minValue = value
    this.check(false)
  }

  setMaxValue(value: number): void {
    this.m_maxValue = value
    this.check(false)
  }

  resetInitParams(interval: number, step: number, firstMany = 10, many = 10, delay = 300): void {
    this.m_valueInterval = interval
    this.m_valueSpeed = step
    this.m_manyTimesSpeed = firstMany
    this.m_valueManySpeed = many
    this.m_downDelayTime = delay
  }

  set enableLongPress(on: boolean) {
    if (on) TweenControl.getInstance().addTweenSpecal(this)
    else TweenControl.getInstance().removeTweenSpecail(this)
  }

  set setEnableRepeat(on: boolean) {
    this.m_enableRepeat = on
  }

  /** The state of the button that counts: the last one pressed of those still held; 0 without one. */
  get m_isDownState(): number {
    return this.held.at(-1) ?? 0
  }

  refresh(delta: number): void {
    const state = this.m_isDownState
    if (!state) return
    this.wait -= delta
    if (this.wait > 0) return
    this.wait = this.m_valueInterval
    this.step(state, this.m_valueSpeed, this.m_valueManySpeed)
  }

  private bind(button: UIObject | undefined, state: number): void {
    button
      ?.on('mousedown', this, this.press, [state])
      .on('mouseup', this, this.release, [state])
      .on('mouseout', this, this.release, [state])
  }

  private press(state: number): void {
    this.held.push(state)
    this.wait = this.m_downDelayTime
    this.step(state, 1, this.m_manyTimesSpeed)
  }

  private release(state: number): void {
    const at = this.held.indexOf(state)
    if (at < 0) return
    this.held.splice(at, 1)
    this.wait = this.m_downDelayTime
  }

  private step(state: number, one: number, many: number): void {
    const by = state <= UINumericInput.STATE_RIGHT_1 ? one : many
    const isDown = state === UINumericInput.STATE_LEFT_1 || state === UINumericInput.STATE_LEFT_2
    this.m_currentValue += isDown ? -by : by
    this.check(true)
  }

  /** Brings the value between its bounds, shows it and, after a step, tells of it. */
  private check(tells: boolean): void {
    const { m_minValue: min, m_maxValue: max, m_enableRepeat: repeats } = this
    const below = this.m_currentValue < min
    const above = !below && this.m_currentValue > max
    if (below) this.m_currentValue = repeats ? max : min
    else if (above) this.m_currentValue = repeats ? min : max
    this.show()
    const value = this.m_currentValue
    const stays = value === this.m_oldValue
    this.m_oldValue = value
    if (!tells) return
    this.component.event(EventUIExtension.NUMBER_CHANGE, value)
    if (!stays || repeats) return
    if (below) this.component.event(EventUIExtension.NUMBER_CHANGE_MIN)
    if (above) this.component.event(EventUIExtension.NUMBER_CHANGE_MAX)
  }

  private show(): void {
    if (!this.title) return
    this.title.text = this.isShowMaxText ? `${this.m_currentValue}/${this.m_maxValue}` : this.m_currentValue
  }
}
