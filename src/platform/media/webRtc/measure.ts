/** What the browser's statistics of one connection tell. */
export interface Measurement {
  /** From 0 to 1. */
  ownLevel: number;
  theirLevel: number;
  /** Seconds. */
  roundTrip: number;
  /** Packets of sound that came and that were lost, since the connection began. */
  received: number;
  lost: number;
}

export async function measure(connection: RTCPeerConnection): Promise<Measurement> {
  const result: Measurement = { ownLevel: 0, theirLevel: 0, roundTrip: 0, received: 0, lost: 0 };
  (await connection.getStats()).forEach((report: Record<string, unknown>) => {
    const number = (field: string) => Number(report[field] ?? 0);
    if (report.type === 'media-source' && report.kind === 'audio') result.ownLevel = number('audioLevel');
    if (report.type === 'candidate-pair' && report.nominated) result.roundTrip = number('currentRoundTripTime');
    if (report.type !== 'inbound-rtp' || report.kind !== 'audio') return;
    result.theirLevel = number('audioLevel');
    result.received = number('packetsReceived');
    result.lost = number('packetsLost');
  });
  return result;
}

/** 1 excellent to 5 very bad, by whichever is worse: the wait (seconds) or the share of lost packets. */
export function qualityOf(roundTrip: number, lossRate: number): number {
  const steps: [wait: number, loss: number][] = [
    [0.15, 0.01],
    [0.3, 0.03],
    [0.5, 0.08],
    [1, 0.2],
  ];
  return 1 + steps.filter(([wait, loss]) => roundTrip > wait || lossRate > loss).length;
}
