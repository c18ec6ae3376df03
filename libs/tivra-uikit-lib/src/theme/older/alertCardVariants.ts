export const alertCardVariants = {
  defaults: {},
  resume: {
    paddingVertical: 'spacing150',
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: 'grey300',
    backgroundColor: 'grey100',
    paddingHorizontal: 'spacing200',
  },
  error: { paddingHorizontal: 'spacing150', backgroundColor: 'orange75' },
  information: { paddingHorizontal: 'spacing150', backgroundColor: 'blue100' },
} as const;
