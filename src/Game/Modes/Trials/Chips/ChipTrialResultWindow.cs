namespace Game.Modes;

// TODO: windows - results of trials
public sealed class ChipTrialResultWindow(SimpleRewardListConfig reward, Action callBack) : TrialResultWindowBase(reward, callBack);
