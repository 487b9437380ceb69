// What the oldest browsers that the game reaches (Chrome 72, iOS 15.0) lack of the language. tsconfig.json in src/ refuses all else.

export {}

declare global {
  interface ReadonlyArray<T> {
    at(index: number): T | undefined
    findLast(fits: (item: T) => boolean): T | undefined
  }
  interface Array<T> {
    at(index: number): T | undefined
    findLast(fits: (item: T) => boolean): T | undefined
  }
  interface String {
    matchAll(pattern: RegExp): IterableIterator<RegExpExecArray>
  }
}

/** Adds only what the browser lacks. */
function lend(borrower: object, methods: object) {
  for (const [name, value] of Object.entries(methods))
    if (!(name in borrower)) Object.defineProperty(borrower, name, { value, writable: true, configurable: true })
}

lend(Object, {
  fromEntries(entries: Iterable<readonly [PropertyKey, unknown]>) {
    const made: Record<PropertyKey, unknown> = {}
    for (const [key, value] of entries) made[key] = value
    return made
  },
})

lend(Array.prototype, {
  at(this: unknown[], index: number) {
    return this[index < 0 ? this.length + index : index]
  },
  findLast(this: unknown[], fits: (item: unknown) => boolean) {
    for (let i = this.length - 1; i >= 0; i--) if (fits(this[i])) return this[i]
  },
})

lend(String.prototype, {
  *matchAll(this: string, pattern: RegExp) {
    const search = new RegExp(pattern)
    for (let match = search.exec(this); match; match = search.exec(this)) {
      yield match
      if (!match[0]) search.lastIndex++
    }
  },
})
