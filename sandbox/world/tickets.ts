import { randomUUID } from 'node:crypto';

/** Embedded pages know nobody: a ticket in their address says which record they may show. */
export class Tickets {
  private readonly issued = new Map<string, number>();

  issue(recordId: number): string {
    const ticket = randomUUID();
    this.issued.set(ticket, recordId);
    return ticket;
  }

  recordOf(ticket: string): number | undefined {
    return this.issued.get(ticket);
  }
}
