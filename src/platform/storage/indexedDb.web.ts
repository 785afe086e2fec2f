export const resultOf = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/** A database with one object store of the same name. */
export const openDatabase = (name: string) =>
  resultOf<IDBDatabase>(
    Object.assign(indexedDB.open(name, 1), {
      onupgradeneeded: (event: IDBVersionChangeEvent) =>
        (event.target as IDBOpenDBRequest).result.createObjectStore(name),
    }),
  );
