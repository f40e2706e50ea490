namespace Game.Social;

// TODO: windows - results of trials
public sealed class ClanTrialResultWindow(SimpleRewardListConfig reward, Action callBack) : TrialResultWindowBase(reward, callBack);
