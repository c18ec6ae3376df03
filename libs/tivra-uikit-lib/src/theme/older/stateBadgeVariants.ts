export const stateBadgeVariants = {
  defaults: {},
  new: { backgroundColor: 'blue100', borderColor: 'brandblue' },
  accepted: { backgroundColor: 'green100', borderColor: 'green700' },
  denied: { backgroundColor: 'orange50', borderColor: 'orange500' },
  thumbnail: { backgroundColor: 'grey100', borderColor: 'defaultBorderCard' },
  completed: { backgroundColor: 'grey100', borderColor: 'darkBorderCard' },
} as const;
