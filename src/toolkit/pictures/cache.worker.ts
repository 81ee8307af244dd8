import sqlite3InitModule, { type Database } from '@sqlite.org/sqlite-wasm'
import { type CacheTask, cacheFileName, PICTURES_FOLDER } from './cacheFiles'

/**
 * Above this size, the least recently used pictures are deleted from this cache. The service worker has another one,
 * without a limit, which holds all files of every demo that was opened: `ASSET_CACHE` in `worker.ts`.
 */
const MAX_CACHE_BYTES = 60_000_000

/** How many files the SQLite library creates for a new database. If there are fewer, `openDatabase` adds the rest. */
const DATABASE_FILE_COUNT = 6

/**
 * The database that lists the cached pictures, or undefined if it can't be opened, such as when another tab uses it.
 * This tab then adds no pictures to the cache.
 */
const databasePromise = openDatabase().catch(() => undefined)

async function openDatabase(): Promise<Database> {
  await lockDatabase()
  const sqlite = await sqlite3InitModule()
  const pool = await sqlite.installOpfsSAHPoolVfs({ name: 'picture-index' })
  // If the app was closed while the database's files were being created, some are missing. Create them now.
  await pool.reserveMinimumCapacity(DATABASE_FILE_COUNT)
  const database = new pool.OpfsSAHPoolDb('/pictures.db')
  database.exec(
    'CREATE TABLE IF NOT EXISTS pictures (file TEXT PRIMARY KEY, bytes INTEGER NOT NULL, used INTEGER NOT NULL)',
  )
  return database
}

/**
 * Locks the database until this worker ends, or rejects if another tab has locked it. Opening a database that is in use
 * would log errors to the console.
 */
function lockDatabase() {
  return new Promise<void>((resolve, reject) => {
    navigator.locks.request('picture-index', { ifAvailable: true }, (lock) => {
      if (!lock) return reject()
      resolve()
      return new Promise(() => {})
    })
  })
}

const openFolder = async () =>
  (await navigator.storage.getDirectory()).getDirectoryHandle(PICTURES_FOLDER, { create: true })

async function writePicture(file: string, picture: Blob) {
  const handle = await (await openFolder()).getFileHandle(cacheFileName(file), { create: true })
  const access = await handle.createSyncAccessHandle()
  try {
    access.truncate(0)
    access.write(new Uint8Array(await picture.arrayBuffer()))
  } finally {
    access.close()
  }
}

async function deletePicture(database: Database, file: string) {
  await (await openFolder()).removeEntry(cacheFileName(file)).catch(() => {})
  database.exec({ sql: 'DELETE FROM pictures WHERE file = ?', bind: [file] })
}

async function deleteOldPictures(database: Database, maxBytes: number) {
  while (Number(database.selectValue('SELECT sum(bytes) FROM pictures')) > maxBytes) {
    const oldest = database.selectValue('SELECT file FROM pictures ORDER BY used LIMIT 1')
    await deletePicture(database, String(oldest))
  }
}

async function runTask(task: CacheTask) {
  const database = await databasePromise
  if (!database) return
  if ('used' in task) {
    database.exec({ sql: 'UPDATE pictures SET used = ? WHERE file = ?', bind: [Date.now(), task.used] })
  } else if ('delete' in task) {
    await deletePicture(database, task.delete)
  } else {
    const row = [task.cache, task.picture.size, Date.now()]
    database.exec({ sql: 'INSERT OR REPLACE INTO pictures VALUES (?, ?, ?)', bind: row })
    // If the disk is full, the picture is not cached. Delete the part that was written.
    await writePicture(task.cache, task.picture).catch(() => deletePicture(database, task.cache))
    await deleteOldPictures(database, MAX_CACHE_BYTES)
  }
}

let queue = Promise.resolve()
addEventListener('message', ({ data }: MessageEvent<CacheTask>) => {
  queue = queue.then(() => runTask(data)).catch(() => {})
})
