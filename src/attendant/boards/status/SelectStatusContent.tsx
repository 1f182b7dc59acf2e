import { ZudFormSelectInput } from '@/ui';

interface SelectStatusContentProps<Status extends number> {
  statusId: Status;
  setStatusId: (status: Status) => void;
  statusOptions: { label: string; value: Status }[];
  laneId?: string | null;
  setLaneId: (laneId: string | null) => void;
  /** The lanes to choose from. They are handed in: a dialog stands outside the screen that knows its site. */
  lanes: { label: string; value: string }[];
  showLaneSelector: boolean;
  statusChangeLoading: boolean;
}

export function SelectStatusContent<Status extends number>({
  statusId,
  setStatusId,
  statusOptions,
  laneId,
  setLaneId,
  lanes,
  showLaneSelector,
  statusChangeLoading,
}: SelectStatusContentProps<Status>) {
  return (
    <>
      <ZudFormSelectInput
        name="statusId"
        label="Status"
        items={statusOptions}
        defaultValue={statusId}
        rules={{ required: true }}
        disabled={statusChangeLoading}
        handleChange={status => status && setStatusId(status)}
      />
      {showLaneSelector && lanes.length > 0 && (
        <ZudFormSelectInput
          name="laneId"
          label="Gate"
          items={lanes}
          // The choices have texts, and a car may come with a number.
          defaultValue={laneId ? String(laneId) : null}
          rules={{ required: true }}
          disabled={statusChangeLoading}
          handleChange={setLaneId}
        />
      )}
    </>
  );
}
