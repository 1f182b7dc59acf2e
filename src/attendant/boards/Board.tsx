import { Fragment, type PropsWithChildren, type ReactNode } from 'react';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { PageWithSlides, ZudDivider } from '@/ui';
import { BoardPlaceholder } from './BoardPlaceholder';
import { RefreshButton } from './rows/RefreshButton';
import { TunnelSessionListRow, type TunnelSessionListRowProps } from './rows/TunnelSessionListRow';
import type { TunnelSessionListRowHeaderProps } from './rows/TunnelSessionListRowHeader';
import { StillWhenHidden } from './StillWhenHidden';
import { useResetOnReturn } from './useResetOnReturn';

type OfStage = 'sessions' | 'isLaneDisplay' | 'showCardHeaders';

interface BoardStage
  extends Omit<TunnelSessionListRowHeaderProps, 'actions'>,
    Pick<TunnelSessionListRowProps, OfStage> {}

interface BoardProps extends PropsWithChildren, Omit<TunnelSessionListRowProps, OfStage | 'headerConfig'> {
  /** None where no camera sees the cars. */
  stages: BoardStage[] | null | undefined;
  /** Whether the first load is under way. Missing until the cars are looked for. */
  loading: boolean | undefined;
  /** Nothing could be loaded so far. */
  hasFailed: boolean;
  refreshSessions: () => unknown;
  /** What else staff do here than refresh. */
  actions: ReactNode;
}

/** The cars at the site, stage by stage. Whoever comes to it serves nobody until they press on one. */
export function Board({
  stages,
  loading,
  hasFailed,
  refreshSessions,
  actions,
  children: belowStages,
  ...row
}: BoardProps) {
  const { refreshing, pollingMode } = useTunnelSessionsContext();
  useResetOnReturn({ loading, refresh: refreshSessions });

  if (loading !== false || !stages) return <BoardPlaceholder hasFailed={hasFailed} retry={refreshSessions} />;

  return (
    <StillWhenHidden>
      <PageWithSlides contentContainerStyle={{ paddingHorizontal: 16 }}>
        {stages.map(({ name, laneUserTypeStatus, sessions, isLaneDisplay, showCardHeaders }, index) => (
          <Fragment key={name}>
            {index > 0 && <ZudDivider />}
            <TunnelSessionListRow
              {...row}
              {...{ sessions, isLaneDisplay, showCardHeaders }}
              headerConfig={{
                name,
                laneUserTypeStatus,
                actions: index === 0 && (
                  <>
                    <RefreshButton {...{ pollingMode, refreshing, loading, refreshSessions }} />
                    {actions}
                  </>
                ),
              }}
            />
          </Fragment>
        ))}
        {belowStages}
      </PageWithSlides>
    </StillWhenHidden>
  );
}
