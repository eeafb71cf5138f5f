/** An object that clears itself when it goes back to its pool. */
export interface IPoolObject {
  resetToPool(): void
}
