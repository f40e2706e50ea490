using Messages;

namespace Game.State;

partial class EducationData
{
    /// <summary>
    /// The upload of the saved game. Waiting changes are stored on the device, and used at the next start if the server doesn't have them.
    /// </summary>
    private sealed class Uploads(EducationData hub)
    {
        /// <summary>Seconds between uploads, unless the server sets another time.</summary>
        private const float UsualPackDelay = 60;

        /// <summary>For how long the program's end waits for the last upload. The next start here has everything without it.</summary>
        private static readonly TimeSpan LongestEnd = TimeSpan.FromSeconds(1);

        private PackStatus _packStatus;

        /// <summary>Seconds since the countdown to the next upload has begun, and their number at its end.</summary>
        private float _currentPackDelay, _packDelay;

        /// <summary>Whether to upload again at once: an urgent change came after the running upload was packed.</summary>
        private bool sendsAgainAtOnce;

        private Action<bool>? afterUpload;

        public PackData Data => PackDataHandler.Instance.dataRoot;

        private bool MayUpload => !hub._needStopSaveCache && hub.accountData is not { isBlock: true } && NTPManager.Instance.isEffective;

        public PackStatus packStatus => _packStatus;

        public void pack(string key, string val)
        {
            Data.Add(key, val, NTPManager.Instance.time);
            checkPackStart();
        }

        private void checkPackStart()
        {
            if (packStatus != PackStatus.None || Data.datas.Count == 0)
                return;

            (_packStatus, _currentPackDelay) = (PackStatus.Start, 0);
            _packDelay = SysLogicDataHandler.Instance.dataRoot is { packUpdateInterval: > 0 and var told } ? told : UsualPackDelay;
        }

        public void Save() => hub.addCacheData("pack");

        /// <summary>Shortens the time until the next upload, for something that the server should know soon.</summary>
        /// <param name="tm">Seconds from now.</param>
        public void addCurrentPackDelay(float tm) => _currentPackDelay = _packDelay - tm;

        /// <summary>Uploads everything now, for example before the player switches to another game.</summary>
        /// <param name="then">Gets whether the server has received it.</param>
        public void UploadNow(Action<bool>? then = null)
        {
            afterUpload += then;
            hub.SaveNow();
            sendsAgainAtOnce = packStatus == PackStatus.Stay;
            if (packStatus == PackStatus.Start)
                SendPack();
            else if (packStatus == PackStatus.None)
                TellOfUpload(!hub._needStopSaveCache); // after a login elsewhere nothing leaves this machine any more
        }

        /// <summary>For the program's end: the player may go on at another machine, which only has what the server has.</summary>
        public void UploadLast()
        {
            if (!MayUpload)
                return;

            var hasEnded = false;
            UploadNow(_ => hasEnded = true);
            MainThread.RunUntil(() => hasEnded, LongestEnd);
        }

        public void Start()
        {
            hub.OnAnswer(HttpUtils.Instance?.packUpdateRequest, PackUpdateRequest_RequestSuccEvent);
            hub.OnFailure(HttpUtils.Instance?.packUpdateRequest, PackUpdateRequest_RequestFailEvent);
            Stop();
            checkPackStart();
            hub.Scope.Defer(Stop);
        }

        public void Stop() => _packStatus = PackStatus.None;

        public void Update()
        {
            if (packStatus != PackStatus.Start || !MayUpload)
                return;

            _currentPackDelay += Time.UnscaledDelta;
            if (_currentPackDelay >= _packDelay)
                SendPack();
        }

        private void SendPack()
        {
            using var work = SavingWork.Begin();
            _packStatus = PackStatus.Stay;
            foreach (var (table, text) in Data.datas)
                Data.tmpDatas[table] = text;
            Data.datas.Clear();
            var stamp = Data.StampUpload();
            PackDataHandler.Instance.SaveCacheData();
            HttpUtils.Instance.packUpdateRequest.request(Data.tmpDatas, stamp);
        }

        /// <summary>Goes on with what has changed during the upload, or was not received.</summary>
        private void TakeAnswer()
        {
            Stop();
            Save();
            checkPackStart();
        }

        private void TellOfUpload(bool arrived)
        {
            var waiting = afterUpload;
            (afterUpload, sendsAgainAtOnce) = (null, false);
            waiting?.Invoke(arrived);
        }

        private void PackUpdateRequest_RequestSuccEvent(HttpRequest request)
        {
            if (!HttpUtils.Instance.packUpdateRequest.isLatest)
                return;

            using var work = SavingWork.Begin();
            Log.Info(nameof(PackUpdateRequest_RequestSuccEvent));
            Data.Arrived();
            TakeAnswer();
            if (sendsAgainAtOnce)
                UploadNow();
            else
                TellOfUpload(true);
        }

        private void PackUpdateRequest_RequestFailEvent(HttpRequest request)
        {
            if (!HttpUtils.Instance.packUpdateRequest.isLatest)
                return;

            Log.Warning(nameof(PackUpdateRequest_RequestFailEvent));
            foreach (var (table, text) in Data.tmpDatas)
                Data.datas.TryAdd(table, text); // what has changed meanwhile is newer
            Data.tmpDatas.Clear();
            TakeAnswer();
            TellOfUpload(false);
            if (request.responseParam is not { isUnknown: false, body: PackUpdateResp { Data.IsBlock: true } }
                || hub.accountData is not { } account)
                return;

            account.isBlock = true;
            CheatUtils.PopupBlockWindow(request.responseParam.message);
        }
    }
}
