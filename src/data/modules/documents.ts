import { graphql } from '@/graphql/graphql';

/** Which of the user's organisations has subscribed to a module, such as "gestion". */
export const IS_MODULE_SUBSCRIBED = graphql(`
  query isModuleSubscribed($moduleCode: String!) {
    authenticatedUser {
      id
      allOrganizationSpecificData {
        organization {
          id
          isModuleSubscribed(moduleCode: $moduleCode)
        }
      }
    }
  }
`);
