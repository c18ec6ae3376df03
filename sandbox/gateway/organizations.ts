export type Organization = { id: string; name: string; modules: string[]; site?: string };

/** The employers of the sandbox's people, each with the modules it subscribes to. */
export const organizations: readonly Organization[] = [
  {
    id: 'org-brindille',
    name: 'Brindille Énergie',
    modules: ['gestion', 'newsletter'],
    site: 'brindille',
  },
  { id: 'org-paquebot', name: 'Paquebot Mobilité', modules: ['gestion'], site: 'paquebot' },
  { id: 'org-tournesol', name: 'Tournesol Santé', modules: ['newsletter'] },
  { id: 'org-phare', name: 'Phare & Fils', modules: ['gestion'] },
  { id: 'org-cantine', name: 'La Cantine du Port', modules: [] },
];

export const organizationById = (id: string): Organization | undefined =>
  organizations.find((organization) => organization.id === id);
