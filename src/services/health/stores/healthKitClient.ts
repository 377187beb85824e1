import type { TimeRange } from './healthConnectClient';
import type { Quantity } from './healthKitQuantities';

interface Amount {
  quantity: number;
  unit: string;
}

interface Sample {
  startDate: Date;
  endDate: Date;
  value: number;
}

interface Workout {
  uuid?: string;
  startDate: Date;
  endDate: Date;
  duration?: Amount;
  activityType: number;
  totalEnergyBurned?: Amount;
  totalDistance?: Amount;
}

interface StateOfMind {
  uuid?: string;
  startDate: Date;
  kind: number;
  valence: number;
  valenceClassification: number;
  labels: number[];
  associations: number[];
}

type Enumeration =
  | 'sleepAnalysis'
  | 'menstrualFlow'
  | 'workoutActivityType'
  | 'stateOfMindKind'
  | 'valenceClassification'
  | 'stateOfMindLabel'
  | 'stateOfMindAssociation';

/** What the reader needs of the health store on Apple's devices; types are named without their `HK…Identifier`. */
export interface HealthKitClient {
  /** The names of the cases, by their values. */
  names: Record<Enumeration, Readonly<Record<number, string>>>;
  /** One bucket a day from the range's begin on; null where a day has no data. */
  queryDays(
    quantity: Pick<Quantity, 'type' | 'statistic' | 'unit'>,
    range: TimeRange,
  ): Promise<{ startDate: Date; quantity: number | null }[]>;
  queryAverage(type: string, unit: string, range: TimeRange): Promise<number | null>;
  queryCategorySamples(type: string, range: TimeRange): Promise<Sample[]>;
  /** The oldest first. */
  queryWorkouts(range: TimeRange): Promise<Workout[]>;
  queryStateOfMind(range: TimeRange): Promise<StateOfMind[]>;
}
