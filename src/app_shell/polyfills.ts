// Methods of the language that the oldest supported browsers lack (Chrome 72, iOS 15.0). By src/tsconfig.json the compiler refuses others.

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

/**
 * Methods that the browser has, inherited ones too, are kept. Defined this way the added ones are
 * not enumerable, so a `for...in` over an array does not list them.
 */
function addMissing(target: object, methods: object) {
  for (const [name, value] of Object.entries(methods))
    if (!(name in target)) Object.defineProperty(target, name, { value, writable: true, configurable: true })
}

addMissing(Object, {
  fromEntries(entries: Iterable<readonly [PropertyKey, unknown]>) {
    const made: Record<PropertyKey, unknown> = {}
    for (const [key, value] of entries) made[key] = value
    return made
  },
})

addMissing(Array.prototype, {
  at(this: unknown[], index: number) {
    // For a length of 3, -1 reads index 2. With -4 the index is -1, which no array holds, so the
    // result is undefined.
    return this[index < 0 ? this.length + index : index]
  },
  findLast(this: unknown[], fits: (item: unknown) => boolean) {
    for (let i = this.length - 1; i >= 0; i--) if (fits(this[i])) return this[i]
  },
})

addMissing(String.prototype, {
  *matchAll(this: string, pattern: RegExp) {
    // The copy keeps its own `lastIndex`. The pattern needs the flag `g`: without it `exec` would
    // find the first match forever.
    const search = new RegExp(pattern)
    for (let match = search.exec(this); match; match = search.exec(this)) {
      yield match
      // An empty match does not advance `lastIndex`, so the same one would come again without end.
      if (!match[0]) search.lastIndex++
    }
  },
})
