/*
 * Adds the string values for a won and a failed trial.
 */
namespace Game.UI;

partial class RewardWindowBgType
{
    public const string TrialWin = "trialWin";
    public const string TrialFail = "trialFail";
}
