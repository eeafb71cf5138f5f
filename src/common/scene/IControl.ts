/** What a scene asks of its control. All of it is optional. */
export interface IControl {
  /** The view was made: bind its buttons and lists. */
  initOnceWhenOnShow?(): void
  /** The scene opened; runs once an opening. */
  updateOnShow?(): void
  /** The open animation is over. */
  updateOnAnimationComplete?(): void
  /** The view is gone. A dialog or panel that is opened while it is open only hears `updateOnShow`. */
  updateOnHide?(): void
  /** For the base of all panels: the view was made, the scene came on top, it left the stack. */
  onMade?(): void
  onShown?(): void
  onClosed?(): void
  /** Names of textures that are freed when the scene closes. */
  getTextureList?(): readonly string[]
}
