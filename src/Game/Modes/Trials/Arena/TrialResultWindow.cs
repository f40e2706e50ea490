namespace Game.Modes;

// TODO: windows - results of trials
public sealed class TrialResultWindow(
    SimpleRewardListConfig reward, int chapterIndex, Action callBack) : TrialResultWindowBase(reward, callBack)
{
    /// <summary>The player's place among all.</summary>
    public int chapterIndex { get; } = chapterIndex;
}
