using Game.Meta.Rewards;
using Game.Modes;

namespace Game.Events.TrialHD;

// TODO: windows - results of trials
public sealed class HDTrialResultWindow(SimpleRewardListConfig reward, Action callBack, bool removeAds = true) : TrialResultWindowBase(reward, callBack)
{
    public bool removeAds { get; } = removeAds;
}
