using Messages;

namespace Game.State;

/// <summary>
/// The upload of the saved game. Waiting changes are stored on the device, and used at the next start if the server doesn't have them.
/// </summary>
partial class EducationData
{
    /// <summary>Seconds between uploads, unless the server sets another time.</summary>
    private const float UsualPackDelay = 60;

    private PackStatus _packStatus;
    private float _currentPackDelay;
    private float _packDelay;

    /// <summary>Whether to upload again at once: an urgent change came after the running upload was packed.</summary>
    private bool sendsAgainAtOnce;

    private Action<bool>? afterUpload;

    public PackData packData => PackDataHandler.Instance.dataRoot;

    public PackStatus packStatus
    {
        get => _packStatus;
        set
        {
            _packStatus = value == PackStatus.Stop ? PackStatus.None : value;
            if (value == PackStatus.Start)
            {
                _currentPackDelay = 0;
                _packDelay = SysLogicDataHandler.Instance.dataRoot is { packUpdateInterval: > 0 and var told } ? told : UsualPackDelay;
            }
            else if (value == PackStatus.Stay)
            {
                SendPack();
            }
        }
    }

    public void pack(string key, string val)
    {
        // A new pack must have a later time stamp than the last one, even in the same second, or it would count as already sent.
        packData.timestamp = Math.Max(NTPManager.Instance.time, packData.timestamp + (packData.datas.Count == 0 ? 1 : 0));
        packData.datas[key] = val;
        checkPackStart();
    }

    public void checkPackStart()
    {
        if (packStatus == PackStatus.None && packData.datas.Count > 0)
            packStatus = PackStatus.Start;
    }

    public void savePack() => addCacheData("pack");

    /// <summary>Shortens the time until the next upload, for something that the server should know soon.</summary>
    /// <param name="tm">Seconds from now.</param>
    public void addCurrentPackDelay(float tm) => _currentPackDelay = _packDelay - tm;

    /// <summary>Uploads everything now, for example before the player switches to another game.</summary>
    /// <param name="then">Gets whether the server has received it.</param>
    public void UploadNow(Action<bool>? then = null)
    {
        afterUpload += then;
        SaveNow();
        sendsAgainAtOnce = packStatus == PackStatus.Stay;
        if (packStatus == PackStatus.Start)
            packStatus = PackStatus.Stay;
        else if (packStatus == PackStatus.None)
            TellOfUpload(true);
    }

    private void startPack()
    {
        if (HttpUtils.Instance is { } http)
        {
            http.packUpdateRequest.requestSuccEvent += PackUpdateRequest_RequestSuccEvent;
            http.packUpdateRequest.requestFailEvent += PackUpdateRequest_RequestFailEvent;
        }

        packStatus = PackStatus.None;
        checkPackStart();
    }

    private void stopPack()
    {
        if (HttpUtils.Instance is { } http)
        {
            http.packUpdateRequest.requestSuccEvent -= PackUpdateRequest_RequestSuccEvent;
            http.packUpdateRequest.requestFailEvent -= PackUpdateRequest_RequestFailEvent;
        }

        packStatus = PackStatus.None;
    }

    private void updatePack()
    {
        if (packStatus != PackStatus.Start || accountData is { isBlock: true } || !NTPManager.Instance.isEffective)
            return;

        _currentPackDelay += Time.UnscaledDelta;
        if (_currentPackDelay >= _packDelay)
            packStatus = PackStatus.Stay;
    }

    private void SendPack()
    {
        using var work = SavingWork.Begin();
        foreach (var (table, text) in packData.datas)
            packData.tmpDatas[table] = text;
        packData.datas.Clear();
        var stamp = packData.StampUpload();
        PackDataHandler.Instance.SaveCacheData();
        HttpUtils.Instance.packUpdateRequest.request(packData.tmpDatas, stamp);
    }

    private void TellOfUpload(bool arrived)
    {
        var waiting = afterUpload;
        (afterUpload, sendsAgainAtOnce) = (null, false);
        waiting?.Invoke(arrived);
    }

    private void PackUpdateRequest_RequestSuccEvent(HttpRequest request)
    {
        using var work = SavingWork.Begin();
        Log.Info(nameof(PackUpdateRequest_RequestSuccEvent));
        packStatus = PackStatus.Stop;
        packData.Arrived();
        savePack();
        checkPackStart();
        if (sendsAgainAtOnce)
            UploadNow();
        else
            TellOfUpload(true);
    }

    private void PackUpdateRequest_RequestFailEvent(HttpRequest request)
    {
        Log.Warning(nameof(PackUpdateRequest_RequestFailEvent));
        packStatus = PackStatus.Stop;
        foreach (var (table, text) in packData.tmpDatas)
            packData.datas.TryAdd(table, text); // what has changed meanwhile is newer
        packData.tmpDatas.Clear();
        savePack();
        checkPackStart();
        TellOfUpload(false);
        if (request.responseParam is not { isUnknown: false, body: PackUpdateResp { Data.IsBlock: true } }
            || accountData is not { } account)
            return;

        account.isBlock = true;
        CheatUtils.PopupBlockWindow(request.responseParam.message);
    }
}
