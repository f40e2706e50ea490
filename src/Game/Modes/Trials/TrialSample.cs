/*
 * Moves each unlocked normal trial to a level that suits the sample player, then marks all trials
 * as viewed.
 */
namespace Game.Modes;

/// <summary>Gives sample players won levels that fit their strength, and some tickets.</summary>
public sealed class TrialSample : SampleShare
{
    public override void Grow(SamplePlayer player, EducationData hub)
    {
        // A trial without unlock data counts as unlocked.
        foreach (var trial in hub.normalTrialList.Where(static trial => trial.unlockData?.isUnlock != false))
        {
            var isForge = trial.type == ChapterType.OtherTrial;
            var won = isForge ? player.Between(mid: 3, late: 8) : player.Between(mid: 11, late: 19);
            // The current level follows the last one won: 11 won gives 12.
            hub.resetChapter(trial, (int)won + 1, passed: false);
            hub.setNeedAutoAttack(trial.currentChapterData!.chapterMode, true);
        }

        foreach (var root in hub.trialDataRoots)
            hub.viewTrial(root);
    }
}
