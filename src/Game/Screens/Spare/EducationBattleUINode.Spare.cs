/*
 * Plays trialStartAni2 through Announce, with an empty third argument.
 */
namespace EducationUI;

partial class EducationBattleUINode
{
    public void playTrialStartAni2(string desc, Action? callBack) => Announce(trialStartAni2, desc, "", callBack);
}
