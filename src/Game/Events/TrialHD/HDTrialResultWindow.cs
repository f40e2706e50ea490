namespace Game.Events;

// TODO: windows - results of trials
public sealed class HDTrialResultWindow(
    SimpleRewardListConfig reward, Action callBack, bool removeAds = true) : TrialResultWindowBase(reward, callBack)
{
    public bool removeAds { get; } = removeAds;
}
