import {
  isSameChild,
  type AcceptedChild,
  type Children,
  type Named,
  type OrganizationHandler,
  type PartnerInformation,
  type RightOwnerRequest,
} from './rightsOwners';

type Values = {
  firstname?: string | null;
  lastname?: string | null;
  /** Calendar days, "yyyy-MM-dd". */
  birthdate?: string | null;
  unionDate?: string | null;
  relationship?: RightOwnerRequest['relationship'] | PartnerInformation['relationship'];
  files?: AcceptedChild['files'];
};

/**
 * A partner or child as shown on screen. For a partner, the top level holds what the employer has
 * accepted and `currentValues` what was declared since; for a child, it is the other way round.
 */
export type RightOwnerView = Values & {
  /** The employer's decision on the declaration, and the reason; undefined if there is none. */
  status?: PartnerInformation['status'];
  comment?: string | null;
  currentValues?: Values;
};

export type RightOwnerIds = { rightOwnerId?: string; rightsOwnerRequestId?: string };

function viewChild({ request, treated }: Children, ids: RightOwnerIds): RightOwnerView {
  const record = request?.records?.find(
    ({ rightOwnerRequest }) =>
      rightOwnerRequest && rightOwnerRequest.id === ids.rightsOwnerRequestId,
  );
  const child = treated.find(({ id }) => id === ids.rightOwnerId);
  return {
    files: record?.documents,
    status: record?.status,
    comment: record?.comment,
    currentValues: child,
    ...(record?.rightOwnerRequest ?? child),
  };
}

export function viewRightOwner(
  organization: OrganizationHandler | undefined,
  isChild: boolean,
  ids: RightOwnerIds = {},
): RightOwnerView {
  if (!organization) return {};
  if (isChild) return viewChild(organization.children, ids);
  const { request, ...accepted } = organization.partner.informations;
  return { ...accepted, currentValues: request };
}

/** The values to show: the latest declaration, unless the employer has rejected it. */
export function getShownValues(view: RightOwnerView, isChild: boolean): Values | undefined {
  const { currentValues } = view;
  const [accepted, declared] = isChild ? [currentValues, view] : [view, currentValues];
  const hasData = (values?: Values) =>
    values?.[isChild ? 'firstname' : 'relationship'] !== undefined;
  const order = view.status === 'REJECTED' ? [accepted, declared] : [declared, accepted];
  return order.find(hasData);
}

/** Whether another child with the same name and birth date is accepted or under review. */
export function isDeclaredChild(
  { children }: OrganizationHandler,
  child: Named,
  ids: RightOwnerIds = {},
): boolean {
  const underReview = (children.request?.records ?? [])
    .filter(({ status }) => status !== 'REJECTED')
    .flatMap(({ rightOwnerRequest }) => rightOwnerRequest ?? [])
    .filter(
      ({ id, rightOwnerId }) =>
        id !== ids.rightsOwnerRequestId && (!rightOwnerId || rightOwnerId !== ids.rightOwnerId),
    );
  const accepted = children.treated.filter(({ id }) => id !== ids.rightOwnerId);
  return [...underReview, ...accepted].some((other) => isSameChild(other, child));
}
