export class HashMap<Value> {
  private readonly values = new Map<number, Value>();

  put(key: number, value: Value) {
    this.values.set(key, value);
  }

  get(key: number) {
    return this.values.get(key);
  }

  size() {
    return this.values.size;
  }
}
