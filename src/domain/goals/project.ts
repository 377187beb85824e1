/** Something larger that tasks belong to. */
export interface Project {
  id: number;
  title: string;
  updatedAt: string;
}
