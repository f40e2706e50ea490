namespace Game.Sdk;

/// <summary>The placements of a provider, and the caller that waits for their result.</summary>
public abstract partial class AdNetwork
{
    /// <summary>Seconds between the loads of two placements.</summary>
    private const float LoadGap = 3;

    private Request? pending;

    public event OnRequestAdTimeout? requestAdTimeoutEvent;

    public event OnPlayAdEndResult? playAdEndResultEvent;

    public event Action? sdkInitSuccEvent;

    public event Action? sdkInitFailEvent;

    public bool sdkInited { get; private set; }

    /// <summary>By type and scene.</summary>
    public Dictionary<AdsType, Dictionary<string, AdPlacement>> placements { get; } =
        new() { [AdsType.InterstitialAd] = [], [AdsType.RewardVideo] = [] };

    private List<AdPlacement> All => [.. placements.Values.SelectMany(static scenes => scenes.Values)];

    public abstract void InitData();

    public AdPlacement? getPlacement(string? adScene, AdsType adsType = AdsType.RewardVideo) =>
        placements.GetValueOrDefault(adsType) is { } scenes
            ? scenes.GetValueOrDefault(adScene ?? "") ?? scenes.GetValueOrDefault(AdsScene.defaultScene)
            : null;

    /// <summary>
    /// The callback comes once, on a later frame. While a rewarded request waits for its result, a repeat for the same scene
    /// (a double click) is ignored, and one for another scene gets false.
    /// </summary>
    /// <returns>Whether the break has begun. False may also mean that it is loaded first.</returns>
    public bool ShowVideoAd(string? adScene, string? adClickButton, AdsType adsType, Action<bool>? resultCallback)
    {
        var isBusy = pending is { Type: AdsType.RewardVideo };
        if (isBusy && pending!.Scene == adScene)
            return false;

        if (isBusy || getPlacement(adScene, adsType) is not { } placement)
        {
            UITimers.NextFrame(() => Answer(resultCallback, false));
            return false;
        }

        pending = new Request(adScene, adsType, resultCallback);
        return placement.ShowVideoAd(adScene, adClickButton);
    }

    public virtual void ScheduleRequestVideoAd(float firstDelay = 0)
    {
        foreach (var (index, placement) in All.Index())
            placement.ScheduleRequestVideoAd(firstDelay + index * LoadGap);
    }

    public void onPause() => All.ForEach(static placement => placement.onPause());

    public void onResume() => All.ForEach(static placement => placement.onResume());

    /// <summary>Makes it the placement of its type for all scenes.</summary>
    protected void Add(AdPlacement placement, string placementId)
    {
        placement.InitData(placementId);
        placements[placement.type][AdsScene.defaultScene] = placement;
        placement.requestAdTimeoutEvent += type =>
        {
            requestAdTimeoutEvent?.Invoke(type);
            SafeResultCallback(false);
        };
        placement.playAdResultEvent += (_, _, _, result) => SafeResultCallback(result);
    }

    protected void onSdkInitSucc()
    {
        sdkInited = true;
        sdkInitSuccEvent?.Invoke();
    }

    protected void onSdkInitFail()
    {
        sdkInited = false;
        sdkInitFailEvent?.Invoke();
    }

    private void SafeResultCallback(bool result)
    {
        var callback = pending?.Callback;
        pending = null; // first: the callback may ask for the next break
        Answer(ended => playAdEndResultEvent?.Invoke(ended), result);
        Answer(callback, result);
    }

    private static void Answer(Action<bool>? callback, bool result)
    {
        try
        {
            callback?.Invoke(result);
        }
        catch (Exception error)
        {
            Log.Warning($"AdCallback: error > {error.Message} stacktrace: {error.StackTrace}");
        }
    }

    private sealed record Request(string? Scene, AdsType Type, Action<bool>? Callback);
}
