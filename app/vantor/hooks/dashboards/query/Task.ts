type Field<Value> = { value?: Value | null } | null;

/** A post in a task list. */
export interface Task {
  id: number;
  room?: { name: string } | null;
  folder?: { name: string } | null;
  content?: {
    title?: string | null;
    form?: {
      /** Only a task with one shared status has it. */
      done?: Field<string>;
      due_date?: Field<number>;
      priority?: Field<string>;
      assigned_to?: Field<{ alias?: string; group_name?: string }[]>;
    } | null;
  } | null;
  typeSpecificProps?: { progress?: { assigned?: number; completed?: number } } | null;
}

export interface TeamMember {
  id: number;
  displayName: string;
  avatarSrc?: string | null;
  typeSpecificProps?: { task?: { total?: number; completed?: number } } | null;
}
