/** The fixed points of somebody's day, around which their tasks are planned. */
export interface RoutineTemplate {
  id: number;
  name: string;
  isDefault: boolean;
  /** 1 is Monday. */
  activeDays: number[];
  anchors?: RoutineAnchor[];
}

export interface RoutineAnchor extends RoutineAnchorInput {
  id: number;
  /** Its name from the device that made it. */
  clientId?: string | null;
  endTime?: string | null;
  /** In minutes. */
  duration?: number | null;
}

export interface RoutineAnchorInput {
  title: string;
  /** One emoji. */
  icon: string;
  /** Such as "07:30". */
  startTime: string;
}
