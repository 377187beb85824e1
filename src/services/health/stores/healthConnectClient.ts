/**
 * Types only: the contract between code that reads Android's health store and the client that
 * reaches it. Record type names are the keys of two maps, one for totals and one for single
 * records, so the name passed to a call decides the shape of its result. The time range also
 * serves the reader for Apple's devices.
 */
export interface TimeRange {
  from: Date;
  to: Date;
}

interface Permission {
  recordType: string;
  accessType: string;
}

interface Totals {
  Steps: { COUNT_TOTAL: number };
  Distance: { DISTANCE: { inMeters: number } };
  ActiveCaloriesBurned: { ACTIVE_CALORIES_TOTAL: { inKilocalories: number } };
  TotalCaloriesBurned: { ENERGY_TOTAL: { inKilocalories: number } };
  HeartRate: { BPM_AVG: number };
}

interface Timed {
  startTime: string;
  endTime: string;
}

interface Records {
  RestingHeartRate: { beatsPerMinute: number };
  SleepSession: Timed & { stages?: (Timed & { stage: number })[] };
  /**
   * The title may be missing or null and the id may be missing, so a reader must cope without
   * either.
   */
  ExerciseSession: Timed & { exerciseType: number; title?: string | null; metadata?: { id?: string } };
}

/** What the reader needs of Android's health store. */
export interface HealthConnectClient {
  sdkStatuses: Record<'SDK_AVAILABLE' | 'SDK_UNAVAILABLE_PROVIDER_UPDATE_REQUIRED', number>;
  sleepStages: Record<'UNKNOWN' | 'AWAKE' | 'OUT_OF_BED' | 'LIGHT' | 'DEEP' | 'REM', number>;
  exerciseTypes: Readonly<Record<string, number>>;
  /** Comes before permissions and records; may be asked for again. */
  initialize(): Promise<unknown>;
  getSdkStatus(): Promise<number>;
  getGrantedPermissions(): Promise<Permission[]>;
  requestPermission(permissions: Permission[]): Promise<Permission[]>;
  openSettings(): Promise<unknown>;
  aggregate<Type extends keyof Totals>(type: Type, range: TimeRange): Promise<Totals[Type]>;
  readRecords<Type extends keyof Records>(
    type: Type,
    range: TimeRange,
    pageSize?: number,
  ): Promise<Records[Type][]>;
}
