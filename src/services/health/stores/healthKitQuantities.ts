/*
 * Lists, as plain data, which daily figures are read from Apple's health store and how. The day
 * reader goes through the rows in order: it hands type, statistic and unit to the client's query,
 * rounds the answer by the form and stores it under the field. The order matters where two rows
 * share a field: the wrist temperature stands before the body temperature and so takes precedence.
 * A new figure needs only a new row, as long as its form is one of the three that the reader can
 * round.
 */
import type { ActivityMetric } from '@/domain/health/activity';

/**
 * One row of the list. The client sees only type, statistic and unit; field and form stay with the
 * reader, which uses them on the answer.
 */
export interface Quantity {
  /**
   * The key under which the figure is written to the day. It may occur in more than one row; a
   * later row then fills only the days that are still without a value.
   */
  field: ActivityMetric;
  /** Its name, without `HKQuantityTypeIdentifier`. */
  type: string;
  /**
   * How the samples of a day become one figure: amounts that pile up, such as steps or water, are
   * summed, while readings such as weight or heart rate are averaged.
   */
  statistic: 'sum' | 'average';
  /**
   * The unit in which the client is asked to answer. Apart from fractions in percentages nothing
   * is converted afterwards, so it has to match the field: 'm' for distanceMeters, 'km/hr' for
   * walkingSpeedKmh. With 'km' a walk of 5200 m would be stored as 5.
   */
  unit: string;
  /** A percentage may come as a fraction. */
  form: 'whole' | 'decimal' | 'percent';
}

/**
 * Keeps each row on one line by taking the values by position. Type and unit are both plain
 * strings, so the compiler can't tell when these two are swapped.
 */
const quantity = (
  field: ActivityMetric,
  type: string,
  statistic: Quantity['statistic'],
  unit: string,
  form: Quantity['form'],
): Quantity => ({ field, type, statistic, unit, form });

/** What is read of each day. Of two rows for one field the second one counts only where the first has found nothing. */
export const QUANTITIES: readonly Quantity[] = [
  quantity('steps', 'StepCount', 'sum', 'count', 'whole'),
  quantity('distanceMeters', 'DistanceWalkingRunning', 'sum', 'm', 'whole'),
  quantity('activeCalories', 'ActiveEnergyBurned', 'sum', 'kcal', 'whole'),
  quantity('restingHeartRate', 'RestingHeartRate', 'average', 'count/min', 'whole'),
  quantity('hrvMs', 'HeartRateVariabilitySDNN', 'average', 'ms', 'decimal'),
  quantity('spo2Pct', 'OxygenSaturation', 'average', '%', 'percent'),
  quantity('vo2Max', 'VO2Max', 'average', 'ml/(kg*min)', 'decimal'),
  quantity('respiratoryRate', 'RespiratoryRate', 'average', 'count/min', 'decimal'),
  quantity('weightKg', 'BodyMass', 'average', 'kg', 'decimal'),
  quantity('bodyFatPct', 'BodyFatPercentage', 'average', '%', 'percent'),
  quantity('bmi', 'BodyMassIndex', 'average', 'count', 'decimal'),
  quantity('wristTempC', 'AppleSleepingWristTemperature', 'average', 'degC', 'decimal'),
  quantity('wristTempC', 'BodyTemperature', 'average', 'degC', 'decimal'),
  quantity('standMinutes', 'AppleStandTime', 'sum', 'min', 'whole'),
  quantity('exerciseMinutes', 'AppleExerciseTime', 'sum', 'min', 'whole'),
  quantity('flightsClimbed', 'FlightsClimbed', 'sum', 'count', 'whole'),
  quantity('waterMl', 'DietaryWater', 'sum', 'mL', 'whole'),
  quantity('basalCalories', 'BasalEnergyBurned', 'sum', 'kcal', 'whole'),
  quantity('moveMinutes', 'AppleMoveTime', 'sum', 'min', 'whole'),
  quantity('physicalEffortAvg', 'PhysicalEffort', 'average', 'kcal/(kg*hr)', 'decimal'),
  quantity('daylightMinutes', 'TimeInDaylight', 'sum', 'min', 'whole'),
  quantity('distanceCyclingMeters', 'DistanceCycling', 'sum', 'm', 'whole'),
  quantity('distanceSwimmingMeters', 'DistanceSwimming', 'sum', 'm', 'whole'),
  quantity('swimStrokes', 'SwimmingStrokeCount', 'sum', 'count', 'whole'),
  quantity('wheelchairPushes', 'PushCount', 'sum', 'count', 'whole'),
  quantity('distanceWheelchairMeters', 'DistanceWheelchair', 'sum', 'm', 'whole'),
  quantity('avgHeartRate', 'HeartRate', 'average', 'count/min', 'whole'),
  quantity('walkingHeartRateAvg', 'WalkingHeartRateAverage', 'average', 'count/min', 'whole'),
  quantity('heartRateRecovery', 'HeartRateRecoveryOneMinute', 'average', 'count/min', 'whole'),
  quantity('afibBurdenPct', 'AtrialFibrillationBurden', 'average', '%', 'percent'),
  quantity('bpSystolic', 'BloodPressureSystolic', 'average', 'mmHg', 'whole'),
  quantity('bpDiastolic', 'BloodPressureDiastolic', 'average', 'mmHg', 'whole'),
  quantity('perfusionIndexPct', 'PeripheralPerfusionIndex', 'average', '%', 'percent'),
  quantity('bloodGlucoseMgDl', 'BloodGlucose', 'average', 'mg/dL', 'decimal'),
  quantity('insulinUnits', 'InsulinDelivery', 'sum', 'IU', 'decimal'),
  quantity('fvcL', 'ForcedVitalCapacity', 'average', 'L', 'decimal'),
  quantity('fev1L', 'ForcedExpiratoryVolume1', 'average', 'L', 'decimal'),
  quantity('peakFlowLMin', 'PeakExpiratoryFlowRate', 'average', 'L/min', 'decimal'),
  quantity('inhalerPuffs', 'InhalerUsage', 'sum', 'count', 'whole'),
  quantity('breathingDisturbances', 'AppleSleepingBreathingDisturbances', 'sum', 'count', 'whole'),
  quantity('heightCm', 'Height', 'average', 'cm', 'decimal'),
  quantity('waistCm', 'WaistCircumference', 'average', 'cm', 'decimal'),
  quantity('leanBodyMassKg', 'LeanBodyMass', 'average', 'kg', 'decimal'),
  quantity('basalBodyTempC', 'BasalBodyTemperature', 'average', 'degC', 'decimal'),
  quantity('walkingSpeedKmh', 'WalkingSpeed', 'average', 'km/hr', 'decimal'),
  quantity('walkingStepLengthCm', 'WalkingStepLength', 'average', 'cm', 'decimal'),
  quantity('walkingAsymmetryPct', 'WalkingAsymmetryPercentage', 'average', '%', 'percent'),
  quantity('walkingDoubleSupportPct', 'WalkingDoubleSupportPercentage', 'average', '%', 'percent'),
  quantity('walkingSteadinessPct', 'AppleWalkingSteadiness', 'average', '%', 'percent'),
  quantity('stairAscentSpeedMs', 'StairAscentSpeed', 'average', 'm/s', 'decimal'),
  quantity('stairDescentSpeedMs', 'StairDescentSpeed', 'average', 'm/s', 'decimal'),
  quantity('sixMinWalkMeters', 'SixMinuteWalkTestDistance', 'average', 'm', 'whole'),
  quantity('runningSpeedKmh', 'RunningSpeed', 'average', 'km/hr', 'decimal'),
  quantity('runningPowerW', 'RunningPower', 'average', 'W', 'decimal'),
  quantity('runningStrideCm', 'RunningStrideLength', 'average', 'cm', 'decimal'),
  quantity('runningGroundContactMs', 'RunningGroundContactTime', 'average', 'ms', 'decimal'),
  quantity('runningVerticalOscCm', 'RunningVerticalOscillation', 'average', 'cm', 'decimal'),
  quantity('envAudioExposureDb', 'EnvironmentalAudioExposure', 'average', 'dBASPL', 'decimal'),
  quantity('headphoneExposureDb', 'HeadphoneAudioExposure', 'average', 'dBASPL', 'decimal'),
  quantity('uvIndexAvg', 'UVExposure', 'average', 'count', 'decimal'),
  quantity('timesFallen', 'NumberOfTimesFallen', 'sum', 'count', 'whole'),
  quantity('alcoholDrinks', 'NumberOfAlcoholicBeverages', 'sum', 'count', 'whole'),
  quantity('bloodAlcoholPct', 'BloodAlcoholContent', 'average', '%', 'percent'),
];
