import { graphql } from 'app/vantor/gql/graphql';
import { POST_DETAILS_FIELDS } from 'app/vantor/gql/src/posts/fragments/postDetailsFields';

const TASK_ROW_FIELDS = graphql(`
  fragment taskRowFields on Post {
    id
    content {
      id
      title
      form
    }
    folder {
      id
      name
    }
    room {
      id
      name
    }
    typeSpecificProps
  }
`);

export const GET_TASKS_ASSIGNED_TO_ME = graphql(
  `
    query GetTasksAssignedToMe($input: NewTaskDashboardInput!) {
      getTasksAssignedToMe(input: $input) {
        posts {
          ...taskRowFields
        }
        cursor {
          page
          lastId
          hasMore
        }
      }
    }
  `,
  TASK_ROW_FIELDS,
);

export const GET_TASKS_ASSIGNED_TO_USER = graphql(
  `
    query GetTasksAssignedToUser($input: NewTaskDashboardInput!) {
      getTasksAssignedToUser(input: $input) {
        posts {
          ...taskRowFields
        }
        cursor {
          page
          lastId
          hasMore
        }
      }
    }
  `,
  TASK_ROW_FIELDS,
);

export const GET_TASKS_CREATED_BY_ME = graphql(
  `
    query GetTasksCreatedByMe($input: NewTaskDashboardInput!) {
      getTasksCreatedByMe(input: $input) {
        posts {
          ...taskRowFields
        }
        cursor {
          page
          lastId
          hasMore
        }
      }
    }
  `,
  TASK_ROW_FIELDS,
);

export const GET_MY_TEAM_TASKS = graphql(
  `
    query GetMyTeamTasks($input: NewTaskDashboardInput!) {
      getMyTeamTasks(input: $input) {
        posts {
          ...taskRowFields
        }
        cursor {
          page
          lastId
          hasMore
        }
      }
    }
  `,
  TASK_ROW_FIELDS,
);

export const GET_MY_TEAM_USERS = graphql(`
  query GetMyTeamUsers($input: NewTaskDashboardInput!) {
    getMyTeamUsers(input: $input) {
      users {
        id
        displayName
        avatarSrc
        typeSpecificProps
      }
      cursor {
        page
        lastId
        hasMore
      }
    }
  }
`);

export const GET_ROOM_TASK_DASHBOARD = graphql(
  `
    query GetRoomTaskDashboard($input: NewTaskDashboardInput!) {
      getRoomTaskDashboard(input: $input) {
        posts {
          ...postDetailsFields
        }
        progress {
          completedTasks
          totalTasks
          percent
        }
        cursor {
          page
          lastId
          hasMore
        }
      }
    }
  `,
  POST_DETAILS_FIELDS,
);

export const GET_TASK_DASHBOARD_INFO = graphql(`
  query GetTaskDashboardInfo($roomId: Int!) {
    getTaskDashboardInfo(roomId: $roomId)
  }
`);

export const GET_TASK_DASHBOARD = graphql(`
  query GetTaskDashboard($input: TaskDashboardInput!) {
    getTaskDashboard(input: $input)
  }
`);

export const GET_MY_TEAM_XLS = graphql(`
  query GetMyTeamXLS($email: String!) {
    getMyTeamXLS(email: $email)
  }
`);
