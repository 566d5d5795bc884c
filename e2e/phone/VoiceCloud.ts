const OK = 0;
const NOT_INITIALIZED = -7;
const INVALID_APP_ID = -101;

interface Call {
  /** As in "RtcEngine_joinChannel_cdbb747". */
  funcName: string;
  params: string;
}

/** The native half of `react-native-agora`: it refuses what the vendor's engine refuses, and nobody is in its cloud. */
export class VoiceCloud {
  isJoined = false;
  private isReady = false;

  readonly module = { callApi: (call: Call) => JSON.stringify({ result: this.answer(call) }) };

  private answer({ funcName, params }: Call): number {
    const [, act] = funcName.split('_');
    if (act === 'initialize') {
      const { context } = JSON.parse(params) as { context: { appId: string } };
      this.isReady = /^[\da-f]{32}$/i.test(context.appId);
      return this.isReady ? OK : INVALID_APP_ID;
    }
    if (!this.isReady) return NOT_INITIALIZED;
    if (act === 'joinChannel') this.isJoined = true;
    if (act === 'leaveChannel' || act === 'release') this.isJoined = false;
    if (act === 'release') this.isReady = false;
    return OK;
  }
}
