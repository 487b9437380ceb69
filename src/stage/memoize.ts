/** Memoizes a function of one argument. */
export function memoize<Key, Value>(make: (key: Key) => Value) {
  const made = new Map<Key, Value>()
  return (key: Key) => {
    let value = made.get(key)
    if (value === undefined) {
      value = make(key)
      made.set(key, value)
    }
    return value
  }
}
