export const buttonVariants = {
  primary: {
    paddingHorizontal: 'spacing300',
    paddingVertical: 'spacing200',
    maxWidth: '100%',
    overflow: 'hidden',
    position: 'relative',
    justifyContent: 'center',
    backgroundColor: 'brand',
  },
  secondary: {
    maxWidth: '100%',
    overflow: 'hidden',
    position: 'relative',
    justifyContent: 'center',
    backgroundColor: 'mainBackground',
  },
  tertiary: {
    maxWidth: '100%',
    overflow: 'hidden',
    position: 'relative',
    justifyContent: 'center',
  },
  small: { alignSelf: 'flex-start' },
} as const;
